namespace Game.UI;

partial class UIAction
{
    /// <summary>Stops the animations of the component and its direct children.</summary>
    public static void stopAllChildActions(UIComponent component, bool complete = false)
    {
        stopAllActions(component, complete);
        foreach (var child in component.Children)
            stopAllActions(child, complete);
    }

    public static void playAllActions(UIObject node) => TweenScheduler.Resume(node);

    public static void pauseAllActions(UIObject node) => TweenScheduler.Pause(node);

    public static Action showCallBack(UIObject node) => setVisibleCallBack(node, true);

    public static Action hideCallBack(UIObject node) => setVisibleCallBack(node, false);

    private const string Animate = "Animate";

    public static Tween colorTo(PictureObject node, Color endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.Color, static (node, value) => node.Color = value, endValue, duration));

    public static Tween colorTo(TextField node, Color endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.Color, static (node, value) => node.Color = value, endValue, duration));

    public static Tween colorTo(Graph node, Color endValue, float duration) =>
        OnRealTime(Tween.To(node, static node => node.Color, static (node, value) => node.Color = value, endValue, duration));

    /// <summary>Counts up or down. A new count replaces the previous one.</summary>
    public static Tween scrollNumberTo(TextField textField, double beginValue, double endValue, float duration)
    {
        stopActionByTag(textField, Animate);
        textField.Data = beginValue;
        var count = OnRealTime(Tween.To(textField, static field => field.Data is double value ? value : 0, Show, endValue, duration));
        count.Tag = Animate;
        return count;

        static void Show(TextField field, double value)
        {
            field.Data = value;
            field.Text = ObjectConvert.toMPLString(value);
        }
    }

    /// <summary>Fades the figure in a graph; null if there is no figure.</summary>
    public static Tween? runAlphaAction(Graph? graph, float alpha, float duration)
    {
        if (graph?.Native is not SaWrapper shown)
            return null;

        var fade = OnRealTime(
            Tween.To(shown, static shown => shown.saAlpha, static (shown, value) => shown.saAlpha = value, alpha, duration));
        fade.Target = graph;
        return fade;
    }

    public static void runSkillBoxCompleteAction(UIObject node) =>
        createSequence(node)
            .Append(UITweenConvert.scaleTo(node, new Vector2(1.2f), 1 / 6f))
            .Append(UITweenConvert.scaleTo(node, Vector2.One, 1 / 6f));

    /// <summary>Makes a menu pop up.</summary>
    public static void showMenu(UIObject node)
    {
        node.Scale = Vector2.Zero;
        createSequence(node)
            .Append(setCurveEase(UITweenConvert.scaleTo(node, new Vector2(1.05f), 0.1f)))
            .Append(setCurveEase(UITweenConvert.scaleTo(node, Vector2.One, 0.1f)));
    }

    /// <summary>Makes it shrink, and disposes it.</summary>
    public static void hideMenu(UIObject node) =>
        createSequence(node).Append(setCurveEase(UITweenConvert.scaleTo(node, Vector2.Zero, 0.1f))).Call(removeCallBack(node));

    /// <summary>Hops to a position, slower and slower.</summary>
    /// <param name="jumpPower">How far each hop leads down the screen; below 0 it leads up.</param>
    /// <param name="snapping">Keeps it on whole pixels horizontally.</param>
    public static TweenSequence jumpTo(
        UIObject target, Vector2 endValue, float jumpPower, int numJumps, float duration, bool snapping = false)
    {
        var from = target.Position;
        numJumps = Math.Max(1, numJumps);
        var way = Tween.To(target, static _ => 0f, Place, 1, duration).WithEase(Ease.Linear);
        var jump = createSequence(target).Append(way);
        jump.Ease = Ease.OutQuad;
        return jump;

        void Place(UIObject jumper, float share)
        {
            var place = Vector2.Lerp(from, endValue, share);
            var sinceTakeOff = share * numJumps % 1;
            place.Y += jumpPower * Ease.OutQuad(1 - MathF.Abs(2 * sinceTakeOff - 1));
            jumper.Position = snapping ? place with { X = MathF.Round(place.X) } : place;
        }
    }

    /// <summary>Shakes an element; a new shake replaces the previous one. It runs on the battle's time, and pauses with it.</summary>
    /// <param name="byX">Horizontally; otherwise vertically.</param>
    /// <param name="defaultXY">The position around which it shakes.</param>
    public static void runWeakShakeAction(UIObject node, float[] weakFs, bool byX = true, Vector2 defaultXY = default)
    {
        stopActionByTag(node, CommonDefine.ShakeAnimate);
        node.Position = defaultXY;
        var shake = createSequence(node, setUpdate: false);
        shake.Tag = CommonDefine.ShakeAnimate;
        ShakeTable.Run(shake, weakFs, byX, defaultXY, place => node.Position = place);
    }

    public static void runHurtWeakShakeAction(UIObject node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Hurt, true, defaultXY);

    public static void runDeadWeakShakeAction(UIObject node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Dead, true, defaultXY);

    public static void runDeadWeakShakeAction2(UIObject node, Vector2 defaultXY = default) =>
        runWeakShakeAction(node, ShakeTable.Dead2, false, defaultXY);

    /// <summary>Sets an easing curve with these two control points.</summary>
    public static Tween setCurveEase(Tween tween, float cx1 = 0.25f, float cy1 = 0, float cx2 = 0.75f, float cy2 = 1) =>
        tween.WithEase(new CurveEase(cx1, cy1, cx2, cy2).GetCurvePercent);
}
