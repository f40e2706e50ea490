/*
 * Adds double versions of common functions, which pass their arguments on to Math.
 */
namespace Game.Core;

partial class Mathd
{
    public static double Pow(double x, double y) => Math.Pow(x, y);

    public static double Min(double v1, double v2) => Math.Min(v1, v2);

    public static double Max(double v1, double v2) => Math.Max(v1, v2);

    public static double Abs(double v) => Math.Abs(v);

    public static double Ceil(double v) => Math.Ceiling(v);

    public static double Floor(double v) => Math.Floor(v);

    /// <summary>Halves are rounded to the even neighbour: 2.5 gives 2 and 3.5 gives 4.</summary>
    public static double Round(double v) => Math.Round(v);

    /// <summary>
    /// Only zero itself and the smallest double beside it pass; a rounding remainder such as 1E-16
    /// does not, nor does NaN.
    /// </summary>
    public static bool isAbsZero(double f) => Math.Abs(f) <= double.Epsilon;
}
