/*
 * Extends the angle, parabola and rotation helpers to 3D vectors. The radian and angle methods
 * drop the height through Ground and leave the calculation to Vector2Convert. ToQ and FromQ2
 * convert between degrees and quaternions, with pitch in x, yaw in y and roll in z.
 */
namespace Game.Core;

partial class Vector3Convert
{
    public static Vector3 toRadian(Vector3 i) => i * Vector2Convert.RadiansPerDegree;

    public static Vector3 toAngle(Vector3 i) => i * Vector2Convert.DegreesPerRadian;

    public static float radian(Vector3 value, int digits = 0) => Vector2Convert.radian(Ground(value), digits);

    /// <summary>
    /// The direction from the first point to the second, hence the order of the subtraction.
    /// </summary>
    public static float radian(Vector3 fromValue, Vector3 toValue, int digits = 0) => radian(toValue - fromValue, digits);

    public static float radian(Vector3 cVec, float ux, float uy, Vector3 pVec) =>
        Vector2Convert.radian(Ground(cVec), ux, uy, Ground(pVec));

    public static float angle(Vector3 value) => Vector2Convert.angle(Ground(value));

    public static float angle(Vector3 fromValue, Vector3 toValue) => angle(toValue - fromValue);

    public static float angle(Vector3 cVec, float ux, float uy, Vector3 pVec) =>
        Vector2Convert.angle(Ground(cVec), ux, uy, Ground(pVec));

    /// <summary>Parabolas are drawn in the picture's plane, so only x and y count.</summary>
    public static ParabolaData getParabolaConfig(Vector3 vecA, Vector3 vecB, Vector3 vecC, bool vertical = true) =>
        Vector2Convert.getParabolaConfig(
            new Vector2(vecA.X, vecA.Y), new Vector2(vecB.X, vecB.Y), new Vector2(vecC.X, vecC.Y), vertical);

    public static float getParabolaSlope(float a, float b, float x) => Vector2Convert.getParabolaSlope(a, b, x);

    /// <summary>
    /// The vector is ordered pitch, yaw, roll, but the overload takes yaw first.
    /// </summary>
    public static Quaternion ToQ(Vector3 v) => ToQ(v.Y, v.X, v.Z);

    /// <summary>
    /// Turns by roll first, then pitch, then yaw. A yaw of 90 alone gives about (0, 0.707, 0,
    /// 0.707).
    /// </summary>
    public static Quaternion ToQ(float yaw, float pitch, float roll)
    {
        var (sy, cy) = HalfAngle(yaw);
        var (sp, cp) = HalfAngle(pitch);
        var (sr, cr) = HalfAngle(roll);
        return new Quaternion(
            cy * sp * cr + sy * cp * sr,
            sy * cp * cr - cy * sp * sr,
            cy * cp * sr - sy * sp * cr,
            cy * cp * cr + sy * sp * sr);

        // A quaternion is built from the sine and cosine of half the turning angle.
        static (float Sin, float Cos) HalfAngle(float degrees)
        {
            var (sin, cos) = Math.SinCos(degrees * Vector2Convert.RadiansPerDegree * 0.5f);
            return ((float)sin, (float)cos);
        }
    }

    /// <summary>Pitch, yaw and roll in degrees. For a view straight up or down the roll is undefined, and 0 here.</summary>
    public static Vector3 FromQ2(Quaternion q1)
    {
        var (x, y, z, w) = (q1.X, q1.Y, q1.Z, q1.W);
        var unit = x * x + y * y + z * z + w * w;
        // For a quaternion of length 1 this is half the sine of the pitch.
        var test = x * w - y * z;
        // True from a pitch of about 87.4 degrees. There yaw and roll turn about nearly the same
        // axis, so the yaw takes up both.
        if (test > 0.4995f * unit)
            return new Vector3(90, 2 * Degrees(Math.Atan2(y, x)), 0);
        // Looking down, the yaw may come out a full turn lower: 30 becomes -330, the same
        // direction.
        if (test < -0.4995f * unit)
            return new Vector3(-90, -2 * Degrees(Math.Atan2(y, x)), 0);
        return new Vector3(
            Degrees(Math.Asin(2 * test)),
            Degrees(Math.Atan2(2 * w * y + 2 * z * x, 1 - 2 * (x * x + y * y))),
            Degrees(Math.Atan2(2 * w * z + 2 * x * y, 1 - 2 * (z * z + x * x))));

        static float Degrees(double radians) => (float)radians * Vector2Convert.DegreesPerRadian;
    }

    /// <summary>
    /// Z becomes the second coordinate; the height y is lost.
    /// </summary>
    private static Vector2 Ground(Vector3 value) => new(value.X, value.Z);
}
