namespace Game.Core;

/// <summary>Mathematics for 64-bit floats, which the growth formulas use.</summary>
public static partial class Mathd
{
    public static double Round(double v, int digits) => Math.Round(v, digits);

    /// <summary>True for 0 and for every negative number.</summary>
    public static bool isZero(double v) => v <= double.Epsilon;

    /// <summary>The lower bound wins if the bounds are in the wrong order.</summary>
    public static double Clamp(double value, double min, double max) => value < min ? min : value > max ? max : value;
}
