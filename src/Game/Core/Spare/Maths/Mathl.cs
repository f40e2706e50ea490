namespace Game.Core;

/// <summary>Mathematics for whole numbers too large for 32 bits: coins, damage, power.</summary>
public static class Mathl
{
    public static long Max(long v1, long v2) => Math.Max(v1, v2);

    public static long Min(long v1, long v2) => Math.Min(v1, v2);

    public static long CeilToLong(float value) => (long)MathF.Ceiling(value);

    public static long CeilToLong(double value) => (long)Math.Ceiling(value);

    public static long Pow(long x, long y) => (long)Math.Pow(x, y);
}
