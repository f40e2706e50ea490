namespace Game.UI;

/// <summary>A window that nobody has drawn yet. Nobody could close it either, so it takes the usual answer as soon as it is open.</summary>
// TODO: windows - it goes when the last one has its layout
public abstract class WindowWithoutLayout : PopupWindow<UIComponent>
{
    protected WindowWithoutLayout()
    {
        ResourceName = GetType().Name;
        HadPopupAni = false;
    }

    /// <summary>Tests look at an open window, and answer for the player.</summary>
    internal static bool StaysOpen { get; set; }

    public override void CloseBtnEvent()
    {
        if (!IsShowing)
            return;

        HideImmediately();
        Answer();
    }

    internal void Close() => CloseBtnEvent();

    protected override void OnShown()
    {
        base.OnShown();
        if (!StaysOpen)
            CloseBtnEvent();
    }

    /// <summary>What a player would do who wants to go on.</summary>
    protected virtual void Answer() { }
}
