namespace Engine.Tweens;

/// <summary>
/// Easing functions: each turns the fraction of time that has passed into the fraction of the way that is covered.
/// "In" starts softly, "Out" ends softly, "InOut" does both. Any function of that form can serve as an ease.
/// </summary>
public static class Ease
{
    /// <summary>Makes `Back` overshoot its end by a tenth of the way.</summary>
    private const float Overshoot = 1.70158f;

    public static float Linear(float t) => t;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => Turned(InQuad, t);

    public static float InOutQuad(float t) => Doubled(InQuad, t);

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => Turned(InCubic, t);

    public static float InOutCubic(float t) => Doubled(InCubic, t);

    public static float InQuart(float t) => t * t * t * t;

    public static float OutQuart(float t) => Turned(InQuart, t);

    public static float InOutQuart(float t) => Doubled(InQuart, t);

    public static float InQuint(float t) => t * t * t * t * t;

    public static float OutQuint(float t) => Turned(InQuint, t);

    public static float InOutQuint(float t) => Doubled(InQuint, t);

    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);

    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);

    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static float InExpo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    public static float OutExpo(float t) => Turned(InExpo, t);

    public static float InOutExpo(float t) => Doubled(InExpo, t);

    public static float InCirc(float t) => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t));

    public static float OutCirc(float t) => Turned(InCirc, t);

    public static float InOutCirc(float t) => Doubled(InCirc, t);

    public static float InBack(float t) => Back(t, Overshoot);

    public static float OutBack(float t) => Turned(InBack, t);

    public static float InOutBack(float t) => Doubled(static t => Back(t, Overshoot * 1.525f), t);

    public static float InElastic(float t) => Elastic(t, 0.3f);

    public static float OutElastic(float t) => Turned(InElastic, t);

    public static float InOutElastic(float t) => Doubled(static t => Elastic(t, 0.45f), t);

    public static float InBounce(float t) => Turned(OutBounce, t);

    public static float OutBounce(float t)
    {
        const float step = 1 / 2.75f;
        return t switch
        {
            < step => 7.5625f * t * t,
            < 2 * step => 7.5625f * Square(t - 1.5f * step) + 0.75f,
            < 2.5f * step => 7.5625f * Square(t - 2.25f * step) + 0.9375f,
            _ => 7.5625f * Square(t - 2.625f * step) + 0.984375f,
        };

        static float Square(float x) => x * x;
    }

    public static float InOutBounce(float t) => Doubled(InBounce, t);

    public static float Spring(float t)
    {
        t = Math.Clamp(t, 0, 1);
        var swing = MathF.Sin(t * MathF.PI * (0.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f);
        return (swing + t) * (1 + 1.2f * (1 - t));
    }

    /// <summary>A curve with two control points, as in CSS. Their x must lie between 0 and 1.</summary>
    public static Func<float, float> Bezier(float x1, float y1, float x2, float y2)
    {
        return t =>
        {
            if (t is <= 0 or >= 1)
                return Math.Clamp(t, 0, 1);

            // x grows steadily, so bisection finds the point of the curve above t.
            float low = 0, high = 1, at = t;
            for (var i = 0; i < 20; i++)
            {
                var x = Along(at, x1, x2);
                if (MathF.Abs(x - t) < 1e-5f)
                    break;

                if (x < t)
                    low = at;
                else
                    high = at;
                at = (low + high) / 2;
            }

            return Along(at, y1, y2);
        };

        static float Along(float u, float a, float b) => u * (3 * (1 - u) * ((1 - u) * a + u * b) + u * u);
    }

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    private static float Elastic(float t, float period) => t is <= 0 or >= 1
        ? Math.Clamp(t, 0, 1)
        : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - period / 4) * 2 * MathF.PI / period);

    /// <summary>The reversed curve: what started softly now ends softly.</summary>
    private static float Turned(Func<float, float> curve, float t) => 1 - curve(1 - t);

    /// <summary>The curve for the first half, then its reversed form.</summary>
    private static float Doubled(Func<float, float> curve, float t) => t < 0.5f ? curve(2 * t) / 2 : 1 - curve(2 - 2 * t) / 2;
}
