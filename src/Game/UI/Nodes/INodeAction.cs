namespace Game.UI;

/// <summary>
/// Animations of nodes. Changes of a node's values run on real time, everything else on the battle's.
/// All of them end when the node is recycled.
/// </summary>
public static partial class INodeAction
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

    public static void runCallbackByDuration(INode node, float duration, Action callback) =>
        createSequence(node).Wait(duration).Call(callback);

    public static Tween fadeTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.alpha, static (node, value) => node.alpha = value, endValue, duration));

    public static Tween fadeOut(INode node, float duration) => fadeTo(node, 0, duration);

    public static Tween moveTo(INode node, Vector2 endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.xy, static (node, value) => node.xy = value, endValue, duration));

    public static Tween moveYTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.y, static (node, value) => node.y = value, endValue, duration));

    public static Tween scaleTo(INode node, float endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.scale, static (node, value) => node.scale = value, endValue, duration));

    public static Action setVisibleCallBack(INode node, bool visible = true) => () => node.visible = visible;

    public static Action hideCallBack(INode node) => setVisibleCallBack(node, false);

    private static Tween OnRealTime(Tween tween)
    {
        tween.Clock = Clock.Real;
        return tween;
    }
}
