namespace Game.Core;

partial class FloatConvert
{
    public static float toPI(float f) => f * MathF.PI;

    public static Vector3 toScaleV3(float f) => new(f);

    public static bool isNotFound(float f) => f < 0;

    /// <summary>Rounds to tenths with <paramref name="round"/> 1, to hundredths with 10; halves go to the even step.</summary>
    public static float toRound(float f, float round)
    {
        var steps = 10 * round;
        return MathF.Round(f * steps) / steps;
    }

    /// <summary>The same direction as an angle within half a turn of <paramref name="targetAngle"/>. In degrees.</summary>
    public static float standardByAngle(float f, float targetAngle = 0)
    {
        var off = f - targetAngle;
        return off switch
        {
            > 180 => f - 360 * MathF.Truncate((off + 180) / 360),
            < -180 => f + 360 * MathF.Truncate((180 - off) / 360),
            _ => f,
        };
    }

    public static float toWDRandom01(float f) => RandomSync.WDRANDOM_0_1 * f;

    public static float toWDRandomMINUS11(float f) => RandomSync.WDRANDOM_MINUS1_1 * f;

    public static float toCCRandom01ByRandom(float f, Random random) => RandomSync.CCRANDOM_0_1ByRandom(random) * f;
}
