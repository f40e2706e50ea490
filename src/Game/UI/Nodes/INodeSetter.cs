namespace Game.UI;

/// <summary>Mirrors a node without an event.</summary>
public interface INodeSetter
{
    float ScaleX { set; }
}
