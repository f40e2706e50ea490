namespace Game.UI;

/// <summary>Helpers for screen elements.</summary>
public static partial class UIChild
{
    /// <summary>Stops an element's animations and removes it.</summary>
    /// <param name="dispose">False keeps it for later use.</param>
    public static void removeFromParent(UIObject o, bool dispose = true)
    {
        UIAction.stopAllActions(o);
        if (dispose)
            o.Dispose();
        else
            o.RemoveFromParent();
    }
}
