namespace Game.Core;

/// <summary>Directions, angles, reflections and parabolas on the battlefield.</summary>
public static partial class Vector2Convert
{
    internal const float DegreesPerRadian = 57.29578f;
    internal const float RadiansPerDegree = 0.017453292f;

    private const float ShortestLength = 0.00001f;

    /// <summary>Whether two vectors differ by less than the offset on each axis. False if either is zero.</summary>
    public static bool similar(Vector2 vecA, Vector2 vecB, float offset = 0.1f) =>
        Vector3Convert.similar(new Vector3(vecA, 0), new Vector3(vecB, 0), offset);

    public static float radian(Vector2 value, int digits = 0)
    {
        var radian = MathF.Atan2(value.Y, value.X);
        return digits < 1 ? radian : (float)Mathd.Round(radian, digits);
    }

    public static float radian(Vector2 fromValue, Vector2 toValue, int digits = 0) => radian(toValue - fromValue, digits);

    /// <summary>The unsigned angle between a unit direction and the way from a centre to a point, in radians.</summary>
    public static float radian(Vector2 cVec, float ux, float uy, Vector2 pVec)
    {
        var way = pVec - cVec;
        var length = way.Length();
        return length <= float.Epsilon ? 0 : MathF.Acos(Math.Clamp(way.X / length * ux + way.Y / length * uy, -1, 1));
    }

    public static float angle(Vector2 value) => radian(value) * DegreesPerRadian;

    public static float angle(Vector2 fromValue, Vector2 toValue) => angle(toValue - fromValue);

    public static float angle(Vector2 cVec, float ux, float uy, Vector2 pVec) => radian(cVec, ux, uy, pVec) * DegreesPerRadian;

    /// <summary>The direction after bouncing off a wall, as a unit vector.</summary>
    public static Vector2 reflection(Vector2 value, Vector2 normal)
    {
        var n = Normalized(normal);
        var v = Normalized(value);
        return v - 2 * Vector2.Dot(n, v) * n;
    }

    /// <summary>
    /// The parabola through three points. It is not finite if two points have the same x or, for one that lies on its side, the same y.
    /// </summary>
    public static ParabolaData getParabolaConfig(Vector2 vecA, Vector2 vecB, Vector2 vecC, bool vertical = true)
    {
        if (!vertical)
            return getParabolaConfig(Turned(vecA), Turned(vecB), Turned(vecC));

        var ab = vecB - vecA;
        var ac = vecC - vecA;
        var squareA = vecA.X * vecA.X;
        var squaresAB = vecB.X * vecB.X - squareA;
        var squaresAC = vecC.X * vecC.X - squareA;
        var a = (ab.Y * ac.X - ab.X * ac.Y) / (squaresAB * ac.X - ab.X * squaresAC);
        var b = (ab.Y - squaresAB * a) / ab.X;
        return new ParabolaData(a, b, vecA.Y - squareA * a - vecA.X * b);
    }

    public static float getParabolaSlope(float a, float b, float x) => 2 * a * x + b;

    internal static Vector2 Normalized(Vector2 value)
    {
        var length = value.Length();
        return length > ShortestLength ? value / length : default;
    }

    private static Vector2 Turned(Vector2 value) => new(value.Y, value.X);
}
