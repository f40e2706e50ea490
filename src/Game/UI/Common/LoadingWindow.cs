/*
 * Shows the loading node over the free area and closes when notified, provided the last scene
 * loaded is Education. OnInit subscribes to the scene loader and the notification, SceneLoaded
 * records the scene, and CheckClose compares it when the notification comes. CloseAndDispose and
 * HideImmediately both dispose the window, and Dispose ends both subscriptions before it removes
 * the UI package.
 */
using LoadingUI;

namespace Game.UI;

/// <summary>The loading screen, which covers everything from the start until the main screen is shown.</summary>
public sealed class LoadingWindow : Window
{
    public const string LoadingCloseWindowNotification = "LoadingCloseWindowNotification";

    public const string PackageName = "LoadingUI";
    public const string ResourceName = nameof(LoadingNode);

    private const SceneName _sceneName = SceneName.Education;

    private readonly BaseUISource _uiSource = new(PackageName, "CommonUI", "ButtonUI");
    /// <summary>
    /// Null until a scene has loaded, so a notification that comes earlier closes nothing.
    /// </summary>
    private SceneName? _loaded;

    public LoadingWindow() => AddSource(_uiSource);

    public void ClosePopupWindow() => CloseAndDispose();

    /// <summary>
    /// Unlike HideImmediately, this also calls TriggerPopupOption, after the window is closed. The
    /// check makes a call on a closed window do nothing.
    /// </summary>
    public void CloseAndDispose()
    {
        if (!IsShowing)
            return;

        UIRoot.Instance.CloseWindow(this, dispose: true);
        PopupManager.Instance.TriggerPopupOption();
    }

    public void CloseLoadingWindow()
    {
        Log.Info(nameof(CloseLoadingWindow));
        CloseAndDispose();
    }

    /// <summary>Disposed instead of hidden: a hidden one would go on with its steps when the loading restarts.</summary>
    public override void HideImmediately()
    {
        if (IsShowing)
            UIRoot.Instance.CloseWindow(this, dispose: true);
    }

    public override void Dispose()
    {
        // Keeps a second call from removing the package twice.
        if (IsDisposed)
            return;

        SceneLoader.SceneLoaded -= SceneLoaded;
        NotificationCenter.Default.RemoveRegister(this);
        base.Dispose();
        _uiSource.RemovePackage();
    }

    protected override void OnInit()
    {
        base.OnInit();
        Backdrop.Set(0.3f);
        Modal = true;
        if (LoadingNode.CreateInstance() is not { } node)
            return;

        Content = node;
        node.Size = Global.Instance.FreeArea.Size;
        Position = Global.Instance.FreeArea.Position;
        SceneLoader.SceneLoaded += SceneLoaded;
        NotificationCenter.Default.Register(LoadingCloseWindowNotification, this, CheckClose);
        // Started last, so that both handlers are in place for whatever the steps of the node
        // raise.
        node.start();
    }

    protected override void DoHideAnimation() => CloseLoadingWindow();

    private void SceneLoaded(Scene scene)
    {
        _loaded = (SceneName)scene.Index;
        Log.Info($"SceneLoaded buildIndex {_loaded}");
    }

    private void CheckClose(NotificationMessage message)
    {
        if (_loaded == _sceneName)
            CloseAndDispose();
    }
}
