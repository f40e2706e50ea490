namespace Game.Meta;

/// <summary>A window with tasks whose "go" buttons lead to other places.</summary>
public interface ITaskWindow
{
    /// <param name="secondWindow">The window beneath, which may have to close as well.</param>
    void closeWindow(IPopupWindow? secondWindow);
}
