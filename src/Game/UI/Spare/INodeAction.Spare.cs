/*
 * Builds tweens and callbacks that move, turn, scale, tint, show or remove a node. The To methods
 * hand a getter, a setter and an end value to Tween.To and pass the result through OnRealTime. The
 * By methods turn a change into an end value and call their To counterpart. The run methods build
 * a sequence with createSequence, so they return nothing to the caller, and put the final step
 * behind a wait.
 */
namespace Game.UI;

partial class INodeAction
{
    public static Tween? getActionByTag(INode node, string tag) => TweenScheduler.Find(node, tag);

    /// <summary>
    /// The node is left as it is during the wait; only the completion callback removes it.
    /// </summary>
    public static void runRemoveAction(INode node, float duration) =>
        createSequence(node).Wait(duration).OnCompleted = removeCallBack(node);

    /// <summary>Fades the node out, and removes it after twice the duration.</summary>
    public static void runRemoveActionByFadeOut(INode node, float duration) =>
        createSequence(node).Append(fadeOut(node, duration)).Wait(duration).OnCompleted = removeCallBack(node);

    /// <summary>
    /// Despite its name it can also hide: visible is the state that is set once the wait is over.
    /// </summary>
    public static void runShowActionByDuration(INode node, float duration, bool visible = true) =>
        createSequence(node).Wait(duration).Call(setVisibleCallBack(node, visible));

    public static Tween fadeIn(INode node, float duration) => fadeTo(node, 1, duration);

    public static Tween rotateTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.rotation, static (node, value) => node.rotation = value, endValue, duration));

    /// <summary>
    /// The end angle is worked out at the call, not when the tween starts: at rotation 30, a change
    /// of 90 leads to 120, even if the node is turned in the meantime.
    /// </summary>
    public static Tween rotateBy(INode node, float endValue, float duration) => rotateTo(node, node.rotation + endValue, duration);

    public static Tween moveXTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.x, static (node, value) => node.x = value, endValue, duration));

    public static Tween moveBy(INode node, Vector2 endValue, float duration) => moveTo(node, node.xy + endValue, duration);

    public static Tween moveXBy(INode node, float endValue, float duration) => moveXTo(node, node.x + endValue, duration);

    public static Tween moveYBy(INode node, float endValue, float duration) => moveYTo(node, node.y + endValue, duration);

    public static Tween scaleXTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scaleX, static (node, value) => node.scaleX = value, endValue, duration));

    public static Tween scaleYTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scaleY, static (node, value) => node.scaleY = value, endValue, duration));

    public static Tween tintTo(INode node, Color endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.color, static (node, value) => node.color = value, endValue, duration));

    /// <summary>
    /// Binds the node's own method, so nothing is removed until the delegate is invoked.
    /// </summary>
    public static Action removeCallBack(INode node) => node.removeFromParent;

    public static Action showCallBack(INode node) => setVisibleCallBack(node, true);
}
