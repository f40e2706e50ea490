/*
 * Gives the rate of change of each easing curve, found numerically instead of by a formula per
 * curve. A caller gets a function from the table by its Ease number, or calls one directly, with
 * the start, the end and the moment as a fraction of the duration. Each function passes its curve
 * to Slope and multiplies the result by the distance from start to end. The alias Curve names the
 * engine's curves, while Ease is the number that picks an entry.
 */
using Curve = Engine.Tweens.Ease;

namespace Game.Core;

/// <summary>The speed of each easing function at a moment, in distance per duration.</summary>
public static partial class EasingFunction
{
    /// <summary>
    /// The position in this table is the number of the Ease: 0 is EaseInQuadD, 21 is LinearD and 31
    /// is EaseInOutElasticD. Keep the order equal to that of Functions, or a movement and its speed
    /// would come from different curves.
    /// </summary>
    private static readonly Function[] Derivatives =
    [
        EaseInQuadD, EaseOutQuadD, EaseInOutQuadD,
        EaseInCubicD, EaseOutCubicD, EaseInOutCubicD,
        EaseInQuartD, EaseOutQuartD, EaseInOutQuartD,
        EaseInQuintD, EaseOutQuintD, EaseInOutQuintD,
        EaseInSineD, EaseOutSineD, EaseInOutSineD,
        EaseInExpoD, EaseOutExpoD, EaseInOutExpoD,
        EaseInCircD, EaseOutCircD, EaseInOutCircD,
        LinearD, SpringD,
        EaseInBounceD, EaseOutBounceD, EaseInOutBounceD,
        EaseInBackD, EaseOutBackD, EaseInOutBackD,
        EaseInElasticD, EaseOutElasticD, EaseInOutElasticD,
    ];

    /// <summary>
    /// Null for a negative number or one past the table's end.
    /// </summary>
    public static Function? GetEasingFunctionDerivative(Ease ease) => Derivatives.ElementAtOrDefault((int)ease);

    /// <summary>
    /// For a curve v * v, a start of 10 and an end of 30, the slope at 0.5 is 1, so the speed is 20
    /// per duration. If end is below start, the sign turns.
    /// </summary>
    public static float EaseInQuadD(float start, float end, float value) => (end - start) * Slope(Curve.InQuad, value);

    public static float EaseOutQuadD(float start, float end, float value) => (end - start) * Slope(Curve.OutQuad, value);

    public static float EaseInOutQuadD(float start, float end, float value) => (end - start) * Slope(Curve.InOutQuad, value);

    public static float EaseInCubicD(float start, float end, float value) => (end - start) * Slope(Curve.InCubic, value);

    public static float EaseOutCubicD(float start, float end, float value) => (end - start) * Slope(Curve.OutCubic, value);

    public static float EaseInOutCubicD(float start, float end, float value) => (end - start) * Slope(Curve.InOutCubic, value);

    public static float EaseInQuartD(float start, float end, float value) => (end - start) * Slope(Curve.InQuart, value);

    public static float EaseOutQuartD(float start, float end, float value) => (end - start) * Slope(Curve.OutQuart, value);

    public static float EaseInOutQuartD(float start, float end, float value) => (end - start) * Slope(Curve.InOutQuart, value);

    public static float EaseInQuintD(float start, float end, float value) => (end - start) * Slope(Curve.InQuint, value);

    public static float EaseOutQuintD(float start, float end, float value) => (end - start) * Slope(Curve.OutQuint, value);

    public static float EaseInOutQuintD(float start, float end, float value) => (end - start) * Slope(Curve.InOutQuint, value);

    public static float EaseInSineD(float start, float end, float value) => (end - start) * Slope(Curve.InSine, value);

    public static float EaseOutSineD(float start, float end, float value) => (end - start) * Slope(Curve.OutSine, value);

    public static float EaseInOutSineD(float start, float end, float value) => (end - start) * Slope(Curve.InOutSine, value);

    public static float EaseInExpoD(float start, float end, float value) => (end - start) * Slope(Curve.InExpo, value);

    public static float EaseOutExpoD(float start, float end, float value) => (end - start) * Slope(Curve.OutExpo, value);

    public static float EaseInOutExpoD(float start, float end, float value) => (end - start) * Slope(Curve.InOutExpo, value);

    public static float EaseInCircD(float start, float end, float value) => (end - start) * Slope(Curve.InCirc, value);

    /// <summary>
    /// A quarter circle rises vertically at its start, but the finite step keeps the result finite:
    /// at 0 the slope is about 32 instead of infinite. EaseInCircD has the same at 1.
    /// </summary>
    public static float EaseOutCircD(float start, float end, float value) => (end - start) * Slope(Curve.OutCirc, value);

    public static float EaseInOutCircD(float start, float end, float value) => (end - start) * Slope(Curve.InOutCirc, value);

    public static float LinearD(float start, float end, float value) => (end - start) * Slope(Curve.Linear, value);

    public static float SpringD(float start, float end, float value) => (end - start) * Slope(Curve.Spring, value);

    /// <summary>
    /// Where the curve bounces, its slope jumps. A moment within one step of such a corner gets a
    /// mean of the slopes on both sides.
    /// </summary>
    public static float EaseInBounceD(float start, float end, float value) => (end - start) * Slope(Curve.InBounce, value);

    public static float EaseOutBounceD(float start, float end, float value) => (end - start) * Slope(Curve.OutBounce, value);

    public static float EaseInOutBounceD(float start, float end, float value) => (end - start) * Slope(Curve.InOutBounce, value);

    public static float EaseInBackD(float start, float end, float value) => (end - start) * Slope(Curve.InBack, value);

    public static float EaseOutBackD(float start, float end, float value) => (end - start) * Slope(Curve.OutBack, value);

    public static float EaseInOutBackD(float start, float end, float value) => (end - start) * Slope(Curve.InOutBack, value);

    public static float EaseInElasticD(float start, float end, float value) => (end - start) * Slope(Curve.InElastic, value);

    public static float EaseOutElasticD(float start, float end, float value) => (end - start) * Slope(Curve.OutElastic, value);

    public static float EaseInOutElasticD(float start, float end, float value) =>
        (end - start) * Slope(Curve.InOutElastic, value);

    /// <summary>Computed from two points of the curve; at both ends the second point lies inwards.</summary>
    private static float Slope(Func<float, float> curve, float value)
    {
        // A power of two, so that float holds both the step and 1 - step exactly.
        const float step = 1 / 512f;
        // The limits differ by one step from those of the next line, so the points never coincide
        // and the division below has no zero divisor. At 0 they are 0 and 1/512, at 0.5 they lie
        // 1/256 apart, and a moment beyond 1 gets the slope at 1.
        var before = Math.Clamp(value - step, 0, 1 - step);
        var after = Math.Clamp(value + step, step, 1);
        return (curve(after) - curve(before)) / (after - before);
    }
}
