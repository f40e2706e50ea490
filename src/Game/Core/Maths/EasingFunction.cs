using Curve = Engine.Tweens.Ease;

namespace Game.Core;

/// <summary>
/// Interpolates from a start to an end value by an easing curve. The curves are the engine's; configuration and motion code
/// choose them by number.
/// </summary>
public static partial class EasingFunction
{
    public delegate float Function(float start, float end, float value);

    public enum Ease
    {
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
    }

    public static float EaseInQuart(float start, float end, float value) => start + (end - start) * Curve.InQuart(value);

    public static float EaseOutQuint(float start, float end, float value) => start + (end - start) * Curve.OutQuint(value);
}
