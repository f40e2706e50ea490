namespace Game.UI;

/// <summary>The dark sheet behind the topmost window. Windows take turns with it, so the last word ends what was going on.</summary>
internal static class Backdrop
{
    private static Graph Sheet => UIRoot.Instance.ModalLayer;

    public static void Set(float alpha)
    {
        UIAction.stopAllActions(Sheet);
        Sheet.Alpha = alpha;
    }

    public static void FadeTo(float alpha, float seconds, float delay = 0)
    {
        UIAction.stopAllActions(Sheet);
        var fade = UITweenConvert.fadeTo(Sheet, alpha, seconds);
        fade.Delay = delay;
    }
}
