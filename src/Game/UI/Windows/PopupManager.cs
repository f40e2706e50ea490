namespace Game.UI;

/// <summary>
/// Opens windows, now or as soon as the player has time for them. It keeps no list: the open windows are the children of
/// <see cref="UIRoot"/>, from bottom to top.
/// </summary>
public sealed partial class PopupManager : SingletonData<PopupManager>
{
    /// <summary>If its packages load at once, the window can be filled in the next line.</summary>
    public void ShowWindow(Window window) => window.Show();

    public T ShowWindow<T>() where T : Window, new()
    {
        var window = new T();
        ShowWindow(window);
        return window;
    }

    public IPopupWindow? GetTopWindow() => UIRoot.Instance.TopWindow as IPopupWindow;

    /// <summary>The window below the topmost one.</summary>
    public IPopupWindow? GetSecondWindow()
    {
        var isTop = true;
        for (var i = UIRoot.Instance.ChildCount - 1; i >= 0; i--)
        {
            if (UIRoot.Instance.GetChildAt(i) is not Window window)
                continue;

            if (!isTop)
                return window as IPopupWindow;

            isTop = false;
        }

        return null;
    }

    public IPopupWindow? GetWindow(string resourceName) =>
        UIRoot.Instance.Children.OfType<IPopupWindow>().FirstOrDefault(window => window.ResourceName == resourceName);

    /// <summary>Whether all windows are being closed, so that none of them should lead back to another one.</summary>
    public bool IsHidingAll { get; private set; }

    /// <summary>Closes all windows at once. Windows that give rewards do so before, and a trial's result leaves the trial.</summary>
    public void HideAllWindow(Window? exclude = null)
    {
        var wasHidingAll = IsHidingAll;
        IsHidingAll = true;
        try
        {
            foreach (var window in UIRoot.Instance.Children.OfType<Window>().Where(window => window != exclude))
            {
                if (window is RewardWindow reward)
                    reward.CloseBtnEvent();
                else if (window is ITrialResultWindow result)
                    result.Leave();
                else
                    window.HideImmediately();
            }
        }
        finally
        {
            IsHidingAll = wasHidingAll;
        }
    }

    /// <summary>Hides everything below an opaque window, which need not be drawn.</summary>
    /// <param name="exclude">A window that is about to close.</param>
    public void CheckWindowOcclusionCulling(IPopupWindow? exclude)
    {
        bool? isSeenThrough = null;
        for (var i = UIRoot.Instance.ChildCount - 1; i >= 0; i--)
        {
            if (UIRoot.Instance.GetChildAt(i) is not IPopupWindow window || window == exclude)
                continue;

            var content = window.MainNode is { IsDisposed: false } node ? node : null;
            if (isSeenThrough == null && content == null)
                continue;

            if (isSeenThrough == null)
            {
                isSeenThrough = window.HasBackgroundAlphaChannel;
                content!.Visible = true;
                continue;
            }

            isSeenThrough &= window.HasBackgroundAlphaChannel;
            content?.Visible = isSeenThrough.Value;
        }
    }

    /// <summary>Returns to the loading screen, as after a start of the program.</summary>
    public void ReloadLoadingScene()
    {
        clearOption(); // what waits would come up when the last window closes
        HideAllWindow();
        clearOption(); // what the windows left behind when they closed
        Global.Instance.LoadNewScene(SceneName.Loading);
    }

    public void ReloadEducationScene(string scene)
    {
        SettingManager.Instance.currentSceneName = scene;
        ReloadTransitionScene(SceneName.Education);
    }

    public void ReloadTransitionScene(SceneName sceneName, TransitionType type = TransitionType.Scene) => ShowWindow(new TransitionWindow(sceneName, type));

    /// <summary>Shows the message of an error.</summary>
    public void NormalProcessErrorCode(ServerErrorCode code) =>
        ShowWindow(new SimpleAlertWindow("", LocalizedUtils.StringForKey($"ServerErrorKey{(int)code}")));

    protected override void OnInit() { }
}
