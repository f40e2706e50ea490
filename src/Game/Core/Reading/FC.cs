/*
 * Holds fractions of pi as floats and draws random numbers from a range. GetRandom stretches a
 * draw to the range's width and shifts it by min: from 2 to 5, a draw of 0.5 gives 3.5.
 */
namespace Game.Core;

/// <summary>Common angles in radians.</summary>
public static partial class FC
{
    public static readonly float PI = MathF.PI;
    public static readonly float PI_2 = MathF.PI / 2;
    public static readonly float PI_3 = MathF.PI / 3;
    public static readonly float PI_4 = MathF.PI / 4;
    public static readonly float PI_6 = MathF.PI / 6;
    public static readonly float PIX3_4 = MathF.PI * 3 / 4;
    public static readonly float PI_8 = MathF.PI / 8;
    public static readonly string Type = "float";

    /// <summary>From <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public static float GetRandom(float min, float max) => (max - min) * FloatConvert.toCCRandom01(1) + min;
}
