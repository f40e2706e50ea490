namespace Game.Battle;

/// <summary>The way that a bullet takes. Each kind of path reads what it needs of it. Angles are radians.</summary>
public sealed class LocusData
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

    /// <summary>So far it flies under <see cref="BulletDeleteType.moveRange"/>.</summary>
    public float moveRange { get; set; } = 40;

    /// <summary>Seconds that it takes.</summary>
    public float moveTime { get; set; }

    /// <summary>So far away is its target.</summary>
    public float targetRange { get; set; }

    public LocusReflectData? reflect { get; set; }

    /// <summary>What ends it, one of <see cref="BulletDeleteType"/>.</summary>
    public int deleteType { get; set; }

    public Unit? sourceUnit { get; set; }

    public Unit? targetUnit { get; set; }

    public Vector2 startVec { get; set; }

    public Vector2 targetVec { get; set; }

    /// <summary>The top of an arc.</summary>
    public Vector2 vertex { get; set; }

    public float startRadian { get; set; }

    public float targetRadian { get; set; }

    /// <summary>Whom it looks for when it has no target, one of <see cref="LocusTargetType"/>.</summary>
    public int target { get; set; }

    /// <summary>Flies as fast as <see cref="moveTime"/> asks for.</summary>
    public bool calSpeedByMoveTime { get; set; }

    /// <summary>Turns into its direction by and by, beginning at <see cref="startRadianRotateByUpdate"/>.</summary>
    public bool needRotateByUpdate { get; set; }

    public float startRadianRotateByUpdate { get; set; }

    /// <summary>The edges of the field don't stop it.</summary>
    public bool ignoreEdgeCollid { get; set; }

    // For paths that a figure draws.

    public string? locusSa { get; set; }

    public string? followBone { get; set; }

    public int locusAniMax { get; set; }

    public float locusDis { get; set; }

    public float locusTime { get; set; }

    /// <summary>Circles to the left or to the right by chance.</summary>
    public bool randomDirection { get; set; }
}
