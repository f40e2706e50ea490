namespace Game.Battle;

/// <summary>Settings of <see cref="Foe26Attack10"/>. Without a bullet there are no waves.</summary>
public sealed class Foe26Attack10Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    /// <summary>Directions of the whirlwinds, in degrees. All are drawn once before any comes again.</summary>
    public List<float> angle { get; private set; } = [];

    /// <summary>Seconds before each wave.</summary>
    public float bulletInterval { get; private set; }

    /// <summary>Number of whirlwinds in one wave.</summary>
    public int bulletCount { get; private set; }

    /// <summary>The whirlwinds don't bounce off the walls.</summary>
    public bool ignoreEdgeCollid { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
        angle = parameters.floatListValue("angle");
        bulletInterval = parameters.floatValue("bulletInterval");
        bulletCount = parameters.intValue("bulletCount");
        ignoreEdgeCollid = parameters.boolValue("ignoreEdgeCollid");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig != null)
            limits.AboveZero(bulletInterval);
    }
}
