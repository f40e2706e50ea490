namespace Game.Battle;

/// <summary>The data of a bullet's path. Each path class reads the values that it needs. Angles are in radians.</summary>
public sealed partial class LocusData
{
    public LocusData() { }

    public LocusData(LocusConfig? config, Unit? sourceUnit)
    {
        this.config = config;
        this.sourceUnit = sourceUnit;
        speed = config?.speed ?? 0;
    }

    public LocusConfig? config { get; set; }

    public float speed { get; set; }

    public float radian { get; set; }

    /// <summary>The length of the path for <see cref="BulletDeleteType.moveRange"/>.</summary>
    public float moveRange { get; set; } = 40;

    /// <summary>Duration of the path in seconds.</summary>
    public float moveTime { get; set; }

    /// <summary>The distance to the target.</summary>
    public float targetRange { get; set; }

    /// <summary>What ends the path: one of <see cref="BulletDeleteType"/>.</summary>
    public int deleteType { get; set; }

    public Unit? sourceUnit { get; set; }

    public Unit? targetUnit { get; set; }

    public Vector2 startVec { get; set; }

    public Vector2 targetVec { get; set; }

    /// <summary>The highest point of an arc.</summary>
    public Vector2 vertex { get; set; }

    public float startRadian { get; set; }

    public float targetRadian { get; set; }

    /// <summary>What to look for without a target.</summary>
    public LocusTargetType target { get; set; }

    /// <summary>Whether the speed follows from the distance and <see cref="moveTime"/>.</summary>
    public bool calSpeedByMoveTime { get; set; }

    /// <summary>
    /// Whether the node turns gradually into its direction, starting at <see cref="startRadianRotateByUpdate"/>.
    /// </summary>
    public bool needRotateByUpdate { get; set; }

    public float startRadianRotateByUpdate { get; set; }

    /// <summary>Whether the path goes on beyond the edges of the field.</summary>
    public bool ignoreEdgeCollid { get; set; }

    // For paths that follow an animated figure.

    public string? locusSa { get; set; }

    public string? followBone { get; set; }

    public int locusAniMax { get; set; }

    public float locusDis { get; set; }

    public float locusTime { get; set; }

    /// <summary>Whether the sense of rotation is random.</summary>
    public bool randomDirection { get; set; }

    /// <summary>Lets <see cref="FollowSaLocus"/> take one of the six winding ways that the figure "locus3" draws.</summary>
    public void Wind() => (locusSa, followBone, locusAniMax, locusDis, locusTime) = ("locus3", "ammo", 6, 13.75f, 1.1333333f);
}
