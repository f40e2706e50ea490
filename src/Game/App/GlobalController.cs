using System.Collections;

namespace Game.App;

/// <summary>Tells the application object of frames, of the player's coming and going, and of the end.</summary>
public sealed class GlobalController : Component
{
    /// <summary>A last picture of the old scene is seen before the new one takes its place.</summary>
    private const float DelayOfScene = 0.1f;

    public event Action<string>? onInviteLinkGeneratedAction;

    public event Action<string>? onInviteLinkGeneratedFailureAction;

    public event Action<string>? onOpenStoreLinkGeneratedAction;

    internal Global Global { get; set; } = null!;

    public void LoadNewScene(int sceneIndex) => StartRoutine(LoadScene(sceneIndex));

    /// <summary>Lets go of what nobody uses any more, then calls back.</summary>
    public void UnloadUnusedAssets(Action? callback)
    {
        DateTimeFormatter.Clear();
        UniqueString.Clear();
        NotificationMessage.Clear();
        FreeAssets().WhenDone(() => callback?.Invoke());
    }

    // What the channel answers when it is asked for a link.
    public void onInviteLinkGenerated(string link) => onInviteLinkGeneratedAction?.Invoke(link);

    public void onInviteLinkGeneratedFailure(string error) => onInviteLinkGeneratedFailureAction?.Invoke(error);

    public void onOpenStoreLinkGenerated(string link) => onOpenStoreLinkGeneratedAction?.Invoke(link);

    /// <summary>A phone says so; a desktop does not.</summary>
    public void DidBecomeActive(string? param)
    {
        Log.Info("游戏回复");
        ChannelManager.Instance.InitOrActiviteAccountSDK();
    }

    /// <inheritdoc cref="DidBecomeActive"/>
    public void OnLowMemory()
    {
        Log.Info("OnLowMemory");
        FreeAssets();
    }

    /// <summary>Without waiting for the caches to do so by themselves.</summary>
    internal static PendingOperation FreeAssets()
    {
        CacheUtils.Instance.ClearSprites();
        CacheManager.Instance.CleanCaches();
        return SceneLoader.UnloadUnusedAssets();
    }

    protected override void OnStarted() => Global.HandleStart();

    protected override void OnFrame() => Global.HandleFrame();

    protected override void OnAppPause(bool paused) => Global.HandlePause(paused);

    protected override void OnAppFocus(bool focused) => Global.HandleFocus(focused);

    protected override void OnAppQuit() => Global.HandleQuit();

    protected override void OnDestroyed() => Global.HandleDestroy();

    private static IEnumerator LoadScene(int sceneIndex)
    {
        yield return Wait.Real(DelayOfScene);
        Log.Info($"Loading sceneIndex:{(SceneName)sceneIndex}");
        yield return SceneLoader.LoadAsync(sceneIndex);
    }
}
