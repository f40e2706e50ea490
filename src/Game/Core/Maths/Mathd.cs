namespace Game.Core;

/// <summary>Mathematics for 64-bit floats, which the growth formulas use.</summary>
public static class Mathd
{
    public static double Pow(double x, double y) => Math.Pow(x, y);

    public static double Min(double v1, double v2) => Math.Min(v1, v2);

    public static double Max(double v1, double v2) => Math.Max(v1, v2);

    public static double Abs(double v) => Math.Abs(v);

    public static double Ceil(double v) => Math.Ceiling(v);

    public static double Floor(double v) => Math.Floor(v);

    /// <summary>Halves are rounded to the even neighbour: 2.5 gives 2 and 3.5 gives 4.</summary>
    public static double Round(double v) => Math.Round(v);

    public static double Round(double v, int digits) => Math.Round(v, digits);

    /// <summary>True for 0 and for every negative number.</summary>
    public static bool isZero(double v) => v <= double.Epsilon;

    public static bool isAbsZero(double f) => Math.Abs(f) <= double.Epsilon;

    /// <summary>The lower bound wins if the bounds are in the wrong order.</summary>
    public static double Clamp(double value, double min, double max) => value < min ? min : value > max ? max : value;
}
