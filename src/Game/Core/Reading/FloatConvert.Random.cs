namespace Game.Core;

public static partial class FloatConvert
{
    /// <summary>A random number from 0 to <paramref name="f"/>.</summary>
    public static float toCCRandom01(float f) => RandomSync.CCRANDOM_0_1 * f;

    /// <summary>Between minus and plus <paramref name="f"/>.</summary>
    public static float toCCRandomMINUS11(float f) => RandomSync.CCRANDOM_MINUS1_1 * f;
}
