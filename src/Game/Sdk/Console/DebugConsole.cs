using Engine.Window;

namespace Game.Sdk;

/// <summary>Opens the console with F12. Only the program's option --console calls this.</summary>
public static class DebugConsole
{
    public static void Enable() => UITimers.AddFrame(ListenForKey);

    private static void ListenForKey()
    {
        foreach (var happened in Input.Events)
        {
            if (happened is { Kind: InputKind.KeyDown, Key: Key.F12, IsRepeat: false } && Global.Instance.IsEduScene()
                && UIRoot.Instance.TopWindow is not ConsoleWindow)
                PopupManager.Instance.ShowWindow(new ConsoleWindow());
        }
    }
}
