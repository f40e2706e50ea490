using System.Numerics;

namespace Game.Battle.Bullets;

/// <summary>The way that a bullet flies.</summary>
// TODO: bullets
public partial class LocusData
{
    public float speed { get; set; }

    public float radian { get; set; }

    /// <summary>So far away is its target.</summary>
    public float targetRange { get; set; }

    public Vector2 targetVec { get; set; }

    /// <summary>When it is over, one of <see cref="BulletDeleteType"/>.</summary>
    public int deleteType { get; set; }
}
