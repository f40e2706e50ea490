namespace Game.Core;

/// <summary>Something that is told when it becomes the chosen one, and when it no longer is.</summary>
public interface ISelectable
{
    void onSelected();

    void onUnselected();
}
