using System.Collections;
using StartUI;

namespace Game.App;

/// <summary>The game's name at the start. It stands for a second, whatever happens behind it.</summary>
internal sealed class GameName : Component
{
    private const string PackageName = "StartUI";

    private const float Duration = 1;

    /// <summary>
    /// Seconds for which the name stays longer if nothing else wants to be seen. The main screen often comes by then, and the loading window would
    /// only flash up.
    /// </summary>
    private const float Grace = 0.5f;

    private UIComponent? screen;

    /// <summary>Whether the name's second has not passed yet. The main screen waits for it.</summary>
    public static bool IsDue { get; private set; }

    private static bool IsIn(SceneName scene) => SceneLoader.Active?.Index == (int)scene;

    protected override void OnCreated()
    {
        CacheManager.AddPackage(PackageName);
        StartUIBinder.BindAll();
        screen = UIRoot.Instance.ShowScreen(PackageName, nameof(StartNode));
        IsDue = true;
        StartRoutine(Stay());
    }

    protected override void OnDestroyed()
    {
        IsDue = false;
        screen?.Dispose();
        CacheManager.RemovePackage(PackageName);
    }

    private IEnumerator Stay()
    {
        yield return null; // until the end of this frame
        yield return null; // the second begins with the first picture
        var end = Time.SinceStart + Duration;
        while (IsIn(SceneName.Start))
            yield return null;

        screen?.SortingOrder = 1; // above the loading window
        while (Time.SinceStart < end)
            yield return null;

        IsDue = false;
        while ((Time.SinceStart < end + Grace || IsIn(SceneName.Education)) && UIRoot.Instance.TopWindow is LoadingWindow)
            yield return null;
        Owner.Remove(this);
    }
}
