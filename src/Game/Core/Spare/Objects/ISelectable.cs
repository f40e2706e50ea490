namespace Game.Core;

/// <summary>An element that is told when it is selected and deselected.</summary>
public interface ISelectable
{
    void onSelected();

    void onUnselected();
}
