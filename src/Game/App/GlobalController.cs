using System.Collections;
using Engine;
using Engine.Scenes;
using Game.Core;

namespace Game.App;

/// <summary>Tells the application object of frames, of the player's coming and going, and of the end.</summary>
public sealed class GlobalController : Component
{
    /// <summary>A last picture of the old scene is seen before the new one takes its place.</summary>
    private const float DelayOfScene = 0.1f;

    internal Global Global { get; set; } = null!;

    public void LoadNewScene(int sceneIndex) => StartRoutine(LoadScene(sceneIndex));

    /// <summary>Lets go of what nobody uses any more, then calls back.</summary>
    public void UnloadUnusedAssets(Action? callback)
    {
        DateTimeFormatter.Clear();
        UniqueString.Clear();
        NotificationMessage.Clear();
        SceneLoader.UnloadUnusedAssets().WhenDone(() => callback?.Invoke());
    }

    protected override void OnStarted() => Global.HandleStart();

    protected override void OnFrame() => Global.HandleFrame();

    protected override void OnAppPause(bool paused) => Global.HandlePause(paused);

    protected override void OnAppFocus(bool focused) => Global.HandleFocus(focused);

    protected override void OnDestroyed() => Global.HandleDestroy();

    private static IEnumerator LoadScene(int sceneIndex)
    {
        yield return Wait.Real(DelayOfScene);
        Log.Info($"Loading sceneIndex:{(SceneName)sceneIndex}");
        yield return SceneLoader.LoadAsync(sceneIndex);
    }
}
