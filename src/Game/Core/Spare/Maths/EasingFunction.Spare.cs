/*
 * Moves a value from start to end along an easing curve, where value is the elapsed fraction of
 * the duration. A caller gets a function by its Ease number through GetEasingFunction or calls one
 * directly. Each function here takes the curve's progress and scales it to the distance between
 * start and end, so an end below start works too. The table runs parallel to Derivatives, which
 * gives the speeds of the same curves.
 */
using Curve = Engine.Tweens.Ease;

namespace Game.Core;

partial class EasingFunction
{
    /// <summary>
    /// An Ease number is used directly as the index, so a new entry in the middle would shift the
    /// meaning of all later numbers. Any change of order has to be made in the Ease numbers and in
    /// Derivatives as well.
    /// </summary>
    private static readonly Function[] Functions =
    [
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        Linear, Spring,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    ];

    /// <summary>Null for an unknown number.</summary>
    public static Function? GetEasingFunction(Ease ease) => Functions.ElementAtOrDefault((int)ease);

    /// <summary>
    /// From 10 to 20 at 0.5, a curve v * v gives a progress of 0.25 and so the result 12.5.
    /// </summary>
    public static float EaseInQuad(float start, float end, float value) => start + (end - start) * Curve.InQuad(value);

    /// <summary>
    /// The mirror image of the In form, fast first and slow at the end: from 10 to 20 it has
    /// already reached 17.5 at 0.5.
    /// </summary>
    public static float EaseOutQuad(float start, float end, float value) => start + (end - start) * Curve.OutQuad(value);

    /// <summary>
    /// Joins both forms at the middle, so at 0.5 the result lies halfway between start and end.
    /// </summary>
    public static float EaseInOutQuad(float start, float end, float value) => start + (end - start) * Curve.InOutQuad(value);

    public static float EaseInCubic(float start, float end, float value) => start + (end - start) * Curve.InCubic(value);

    public static float EaseOutCubic(float start, float end, float value) => start + (end - start) * Curve.OutCubic(value);

    public static float EaseInOutCubic(float start, float end, float value) => start + (end - start) * Curve.InOutCubic(value);

    public static float EaseOutQuart(float start, float end, float value) => start + (end - start) * Curve.OutQuart(value);

    public static float EaseInOutQuart(float start, float end, float value) => start + (end - start) * Curve.InOutQuart(value);

    public static float EaseInQuint(float start, float end, float value) => start + (end - start) * Curve.InQuint(value);

    public static float EaseInOutQuint(float start, float end, float value) => start + (end - start) * Curve.InOutQuint(value);

    public static float EaseInSine(float start, float end, float value) => start + (end - start) * Curve.InSine(value);

    public static float EaseOutSine(float start, float end, float value) => start + (end - start) * Curve.OutSine(value);

    public static float EaseInOutSine(float start, float end, float value) => start + (end - start) * Curve.InOutSine(value);

    public static float EaseInExpo(float start, float end, float value) => start + (end - start) * Curve.InExpo(value);

    public static float EaseOutExpo(float start, float end, float value) => start + (end - start) * Curve.OutExpo(value);

    public static float EaseInOutExpo(float start, float end, float value) => start + (end - start) * Curve.InOutExpo(value);

    public static float EaseInCirc(float start, float end, float value) => start + (end - start) * Curve.InCirc(value);

    public static float EaseOutCirc(float start, float end, float value) => start + (end - start) * Curve.OutCirc(value);

    public static float EaseInOutCirc(float start, float end, float value) => start + (end - start) * Curve.InOutCirc(value);

    /// <summary>
    /// The only one here that needs no curve from the engine, so it limits the fraction itself: 1.5
    /// gives end and -1 gives start.
    /// </summary>
    public static float Linear(float start, float end, float value) => start + (end - start) * Math.Clamp(value, 0, 1);

    public static float Spring(float start, float end, float value) => start + (end - start) * Curve.Spring(value);

    public static float EaseInBounce(float start, float end, float value) => start + (end - start) * Curve.InBounce(value);

    public static float EaseOutBounce(float start, float end, float value) => start + (end - start) * Curve.OutBounce(value);

    public static float EaseInOutBounce(float start, float end, float value) => start + (end - start) * Curve.InOutBounce(value);

    /// <summary>
    /// Back curves leave the range from start to end for a while: this one first moves away from
    /// end, and EaseOutBack passes end before it returns. Callers must accept such values, for
    /// example a scale below 0 when starting from 0.
    /// </summary>
    public static float EaseInBack(float start, float end, float value) => start + (end - start) * Curve.InBack(value);

    public static float EaseOutBack(float start, float end, float value) => start + (end - start) * Curve.OutBack(value);

    public static float EaseInOutBack(float start, float end, float value) => start + (end - start) * Curve.InOutBack(value);

    /// <summary>
    /// Elastic curves swing as well, so results beyond start or end are normal here too.
    /// </summary>
    public static float EaseInElastic(float start, float end, float value) => start + (end - start) * Curve.InElastic(value);

    public static float EaseOutElastic(float start, float end, float value) => start + (end - start) * Curve.OutElastic(value);

    public static float EaseInOutElastic(float start, float end, float value) =>
        start + (end - start) * Curve.InOutElastic(value);
}
