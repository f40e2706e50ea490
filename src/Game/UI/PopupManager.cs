using Engine.UI;
using Game.Core;

namespace Game.UI;

/// <summary>Opens windows, now or as soon as the player has time for them.</summary>
// TODO: windows - those that wait
public sealed class PopupManager : SingletonData<PopupManager>
{
    private PopupNodeOption _popOption;

    public void ShowWindow(Window window) => window.Show();

    public Window? GetTopWindow() => UIRoot.Instance.Children.OfType<Window>().LastOrDefault();

    public void HideAllWindow(Window? exclude = null)
    {
        foreach (var window in UIRoot.Instance.Children.OfType<Window>().ToArray())
        {
            if (window != exclude)
                window.HideImmediately();
        }
    }

    public void AddPopupOption(PopupNodeOption popOption) => _popOption |= popOption;

    public bool HadPopupOption(PopupNodeOption popOption) => (_popOption & popOption) != 0;

    public void TriggerPopupOption(bool closePopupTriggerGuide = true) { }

    protected override void OnInit() { }
}
