namespace Game.Battle;

/// <summary>Settings of attacks with two series of shots. Each series may be empty.</summary>
public class Foe5Attack1Config : FoeBlinkAttackConfig
{
    /// <summary>Seconds between two shots.</summary>
    public float interval { get; private set; }

    /// <summary>Shots while the foe is away.</summary>
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>Shots while the foe strikes.</summary>
    public List<BulletConfig?> bullet1Config { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        bulletConfig = parameters.bulletListValue("bullet");
        bullet1Config = parameters.bulletListValue("bullet1");
    }

    protected override void StateLimits(AttackLimits limits) =>
        limits.That(!bulletConfig.Concat(bullet1Config).Contains(null), "bullet and bullet1 must name bullets that are there");
}
