namespace Game.Meta;

/// <summary>A window with tasks whose buttons lead away from it.</summary>
public interface ITaskWindow
{
    /// <param name="secondWindow">The window beneath it, which an event's window may close too.</param>
    void closeWindow(IPopupWindow? secondWindow);
}
