namespace Game.Battle;

/// <summary>Settings of <see cref="Foe26Attack10"/>. Without a bullet there are no waves.</summary>
public sealed partial class Foe26Attack10Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Directions of the whirlwinds, in degrees. All are drawn once before any comes again.</summary>
    [Read] public List<float> angle { get; private set; } = [];

    /// <summary>Seconds before each wave.</summary>
    [Read] public float bulletInterval { get; private set; }

    /// <summary>Number of whirlwinds in one wave.</summary>
    [Read] public int bulletCount { get; private set; }

    /// <summary>The whirlwinds don't bounce off the walls.</summary>
    [Read] public bool ignoreEdgeCollid { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig != null)
            limits.AboveZero(bulletInterval);
    }
}
