using EducationUI;

namespace Game.Sdk;

/// <summary>The provider of rewarded breaks, instead of an advertisement network. Every answer comes once, on a later frame.</summary>
public static class TeaHouse
{
    private const float LoadSeconds = 0.2f;

    public static void Start(Action ready, Action failed) => UITimers.NextFrame(() => (Failures.Has("ad-start") ? failed : ready)());

    /// <param name="done">Gets the name of the error, or null.</param>
    public static void Load(Action<string?> done) => UITimers.Add(
        LoadSeconds, 1, () => done(Failures.Has("ad-start") ? "NotInitialized" : Failures.Has("ad-load") ? "NoFill" : null));

    /// <param name="ended">Gets whether the reward is earned, also if the card could not be shown.</param>
    public static void Show(Action displayed, Action<bool> ended) => UITimers.NextFrame(() =>
    {
        if (Failures.Has("ad-show") || EducationNode.Instance is not { destroying: false })
        {
            ended(false);
            return;
        }

        displayed();
        PopupManager.Instance.ShowWindow(new TeaBreakWindow(ended));
    });
}
