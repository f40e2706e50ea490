namespace Game.UI;

/// <summary>
/// Animations of screen elements. They run on real time, so they continue while the battle is paused, and end with their
/// element.
/// </summary>
public static partial class UIAction
{
    /// <param name="setUpdate">True for real time, false for the battle's time.</param>
    public static TweenSequence createSequence(UIObject node, bool setUpdate = true) =>
        new() { Target = node, Clock = setUpdate ? Clock.Real : Clock.Game };

    /// <summary>Stops all animations of the element, including the toolkit's own.</summary>
    /// <param name="complete">Jumps to their end values.</param>
    public static void stopAllActions(UIObject node, bool complete = false)
    {
        TweenScheduler.Stop(node, complete: complete);
        node.StopOwnAnimations(complete);
    }

    public static void stopActionByTag(UIObject node, string tag, bool complete = false) => TweenScheduler.Stop(node, tag, complete);

    public static Tween? getActionByTag(UIObject node, string tag) => TweenScheduler.Find(node, tag);

    /// <summary>Calls back after that many real seconds, unless the element is disposed before.</summary>
    /// <returns>Stop it to cancel the call.</returns>
    public static TweenSequence runDelayAction(UIObject node, float delay, Action? callback)
    {
        var wait = createSequence(node).Wait(delay);
        wait.OnCompleted = callback;
        return wait;
    }

    public static TweenSequence runRemoveAction(UIObject node, float duration) => runDelayAction(node, duration, removeCallBack(node));

    public static TweenSequence runShowActionByDuration(UIObject node, float duration, bool visible = true) =>
        runDelayAction(node, duration, setVisibleCallBack(node, visible));

    /// <summary>Returns an action that hides and disposes the element.</summary>
    public static Action removeCallBack(UIObject node) => () =>
    {
        node.Visible = false;
        UIChild.removeFromParent(node);
    };

    public static Action setVisibleCallBack(UIObject node, bool visible = true) => () => Entrance.Of(() => node.Visible = visible);
}
