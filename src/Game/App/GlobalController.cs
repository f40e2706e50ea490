using System.Collections;

namespace Game.App;

/// <summary>Passes frames, pauses and the program's end on to <see cref="Global"/>.</summary>
public sealed partial class GlobalController : Component
{
    /// <summary>Seconds for which the old scene is still shown before the new one replaces it.</summary>
    private const float DelayOfScene = 0.1f;

    public event Action<string>? onInviteLinkGeneratedAction;

    public event Action<string>? onInviteLinkGeneratedFailureAction;

    public event Action<string>? onOpenStoreLinkGeneratedAction;

    internal Global Global { get; set; } = null!;

    public void LoadNewScene(int sceneIndex) => StartRoutine(LoadScene(sceneIndex));

    /// <summary>Unloads everything that is not in use, then calls back.</summary>
    public void UnloadUnusedAssets(Action? callback)
    {
        DateTimeFormatter.Clear();
        UniqueString.Clear();
        NotificationMessage.Clear();
        FreeAssets().WhenDone(() => callback?.Invoke());
    }

    // Called by the channel with a requested link.
    public void onInviteLinkGenerated(string link) => onInviteLinkGeneratedAction?.Invoke(link);

    public void onInviteLinkGeneratedFailure(string error) => onInviteLinkGeneratedFailureAction?.Invoke(error);

    /// <summary>Unloads unused assets now instead of leaving it to the caches.</summary>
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
