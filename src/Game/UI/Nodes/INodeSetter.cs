namespace Game.UI;

/// <summary>Turns a node to the other side without telling anybody.</summary>
public interface INodeSetter
{
    float ScaleX { set; }
}
