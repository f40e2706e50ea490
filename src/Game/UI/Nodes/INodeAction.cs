namespace Game.UI;

/// <summary>
/// Animations of nodes. Changes of a node's values run on real time, everything else on the battle's.
/// All of them end when the node is recycled.
/// </summary>
public static class INodeAction
{
    private static readonly float[] MuleShakeFloat =
    [
        0, -0.1449f, 0.1323f, -0.09415f, 0.246f, 0.06653f, -0.1129f, 0.05426f, 0.2214f, 0.06653f, -0.08837f,
        0.03698f, 0.1623f, -0.05413f, 0.1468f, -0.03961f, 0.09772f, 0.04751f, 0, 0.04751f, 0,
    ];

    private static readonly float[] BulletWeakShakeFloat = [0, -0.1f, 0.1f, -0.03f, 0.08f, -0.015f, 0];

    /// <summary>Stops the animations and leaves the values as they are.</summary>
    public static void stopAllActions(INode node) => TweenScheduler.Stop(node);

    /// <summary>Completes the animations with that tag at once.</summary>
    public static void stopActionByTag(INode node, string tag) => TweenScheduler.Stop(node, tag, complete: true);

    public static Tween? getActionByTag(INode node, string tag) => TweenScheduler.Find(node, tag);

    public static TweenSequence createSequence(INode node) => new() { Target = node };

    /// <summary>Shakes a node; a new shake replaces the previous one. However it ends, the node returns to its position.</summary>
    /// <param name="byX">Horizontally; otherwise vertically.</param>
    /// <param name="defaultXY">The position around which it shakes.</param>
    public static void runWeakShakeAction(INode node, float[] weakFs, bool byX = true, Vector2 defaultXY = default)
    {
        stopActionByTag(node, CommonDefine.ShakeAnimate);
        node.xy = defaultXY;
        var shake = createSequence(node);
        shake.Tag = CommonDefine.ShakeAnimate;
        ShakeTable.Run(shake, weakFs, byX, defaultXY, place => node.xy = place);
    }

    public static void runMuleShakeAction(INode node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, MuleShakeFloat, false, defaultXY);

    public static void runBulletWeakShakeAction(INode node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, BulletWeakShakeFloat, false, defaultXY);

    public static void runHurtWeakShakeAction(INode node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Hurt, true, defaultXY);

    public static void runDeadWeakShakeAction(INode node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Dead, true, defaultXY);

    public static void runDeadWeakShakeAction2(INode node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Dead2, false, defaultXY);

    public static void runRemoveAction(INode node, float duration) =>
        createSequence(node).Wait(duration).OnCompleted = removeCallBack(node);

    /// <summary>Fades the node out, and removes it after twice the duration.</summary>
    public static void runRemoveActionByFadeOut(INode node, float duration) =>
        createSequence(node).Append(fadeOut(node, duration)).Wait(duration).OnCompleted = removeCallBack(node);

    public static void runCallbackByDuration(INode node, float duration, Action callback) =>
        createSequence(node).Wait(duration).Call(callback);

    public static void runShowActionByDuration(INode node, float duration, bool visible = true) =>
        createSequence(node).Wait(duration).Call(setVisibleCallBack(node, visible));

    public static Tween fadeTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.alpha, static (node, value) => node.alpha = value, endValue, duration));

    public static Tween fadeOut(INode node, float duration) => fadeTo(node, 0, duration);

    public static Tween fadeIn(INode node, float duration) => fadeTo(node, 1, duration);

    public static Tween rotateTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.rotation, static (node, value) => node.rotation = value, endValue, duration));

    public static Tween rotateBy(INode node, float endValue, float duration) => rotateTo(node, node.rotation + endValue, duration);

    public static Tween moveTo(INode node, Vector2 endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.xy, static (node, value) => node.xy = value, endValue, duration));

    public static Tween moveXTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.x, static (node, value) => node.x = value, endValue, duration));

    public static Tween moveYTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.y, static (node, value) => node.y = value, endValue, duration));

    public static Tween moveBy(INode node, Vector2 endValue, float duration) => moveTo(node, node.xy + endValue, duration);

    public static Tween moveXBy(INode node, float endValue, float duration) => moveXTo(node, node.x + endValue, duration);

    public static Tween moveYBy(INode node, float endValue, float duration) => moveYTo(node, node.y + endValue, duration);

    public static Tween scaleTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scale, static (node, value) => node.scale = value, endValue, duration));

    public static Tween scaleXTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scaleX, static (node, value) => node.scaleX = value, endValue, duration));

    public static Tween scaleYTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scaleY, static (node, value) => node.scaleY = value, endValue, duration));

    public static Tween tintTo(INode node, Color endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.color, static (node, value) => node.color = value, endValue, duration));

    public static Action removeCallBack(INode node) => node.removeFromParent;

    public static Action setVisibleCallBack(INode node, bool visible = true) => () => node.visible = visible;

    public static Action showCallBack(INode node) => setVisibleCallBack(node, true);

    public static Action hideCallBack(INode node) => setVisibleCallBack(node, false);

    private static Tween OnRealTime(Tween tween)
    {
        tween.Clock = Clock.Real;
        return tween;
    }
}
