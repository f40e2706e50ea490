namespace Game.UI;

/// <summary>
/// What elements of the screens do over time. It runs on real time, so screens move on while the battle stands, and ends with its
/// element.
/// </summary>
public static partial class UIAction
{
    /// <param name="setUpdate">Counts real time; otherwise the battle's.</param>
    public static TweenSequence createSequence(UIObject node, bool setUpdate = true) =>
        new() { Target = node, Clock = setUpdate ? Clock.Real : Clock.Game };

    /// <summary>Ends everything that moves the element, what the toolkit moves as well.</summary>
    /// <param name="complete">Jump to where it was going.</param>
    public static void stopAllActions(UIObject node, bool complete = false)
    {
        TweenScheduler.Stop(node, complete: complete);
        node.StopOwnAnimations(complete);
    }

    /// <summary>Of the component and its children, but not of theirs.</summary>
    public static void stopAllChildActions(UIComponent component, bool complete = false)
    {
        stopAllActions(component, complete);
        foreach (var child in component.Children)
            stopAllActions(child, complete);
    }

    public static void playAllActions(UIObject node) => TweenScheduler.Resume(node);

    public static void pauseAllActions(UIObject node) => TweenScheduler.Pause(node);

    public static void stopActionByTag(UIObject node, string tag, bool complete = false) => TweenScheduler.Stop(node, tag, complete);

    public static Tween? getActionByTag(UIObject node, string tag) => TweenScheduler.Find(node, tag);

    /// <summary>Calls back after so many real seconds, unless the element has ended by then.</summary>
    /// <returns>To call it off.</returns>
    public static TweenSequence runDelayAction(UIObject node, float delay, Action? callback)
    {
        var wait = createSequence(node).Wait(delay);
        wait.OnCompleted = callback;
        return wait;
    }

    public static TweenSequence runRemoveAction(UIObject node, float duration) => runDelayAction(node, duration, removeCallBack(node));

    public static TweenSequence runShowActionByDuration(UIObject node, float duration, bool visible = true) =>
        runDelayAction(node, duration, setVisibleCallBack(node, visible));

    /// <summary>Hides the element, stops what it does and ends it.</summary>
    public static Action removeCallBack(UIObject node) => () =>
    {
        node.Visible = false;
        UIChild.removeFromParent(node);
    };

    public static Action setVisibleCallBack(UIObject node, bool visible = true) => () => node.Visible = visible;

    public static Action showCallBack(UIObject node) => setVisibleCallBack(node, true);

    public static Action hideCallBack(UIObject node) => setVisibleCallBack(node, false);
}
