namespace Game.Core;

/// <summary>The same for three dimensions, with angles measured on the ground (x and z), and conversions of rotations.</summary>
public static partial class Vector3Convert
{
    /// <summary>Two vectors closer than this are the same vector.</summary>
    private const float SameSquaredDistance = 9.9999994e-11f;

    /// <summary>Whether two vectors differ by less than the offset on each axis. False if either is zero.</summary>
    public static bool similar(Vector3 vecA, Vector3 vecB, float offset = 0.1f)
    {
        if (vecA.LengthSquared() < SameSquaredDistance || vecB.LengthSquared() < SameSquaredDistance)
            return false;

        // Compared in whole hundredths, so a difference of exactly the offset is already too large.
        var limit = (int)(offset * 100);
        var difference = (vecA - vecB) * 100;
        return Math.Abs((int)difference.X) < limit
            && Math.Abs((int)difference.Y) < limit
            && Math.Abs((int)difference.Z) < limit;
    }
}
