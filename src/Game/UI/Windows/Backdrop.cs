namespace Game.UI;

/// <summary>The dark layer behind the topmost window. All windows share it, so a new fade replaces the previous one.</summary>
internal static class Backdrop
{
    /// <summary>Seconds in which the screen darkens beneath a window that opens.</summary>
    private const float DarkensIn = 7 / 30f;

    private static Graph Sheet => UIRoot.Instance.ModalLayer;

    public static void Set(float alpha)
    {
        UIAction.stopAllActions(Sheet);
        Sheet.Alpha = alpha;
    }

    public static void FadeTo(float alpha, float seconds = DarkensIn, float delay = 0)
    {
        UIAction.stopAllActions(Sheet);
        var fade = UITweenConvert.fadeTo(Sheet, alpha, seconds);
        fade.Delay = delay;
    }
}
