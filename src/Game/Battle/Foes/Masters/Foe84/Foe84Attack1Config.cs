namespace Game.Battle;

/// <summary>Settings of <see cref="Foe84Attack1"/>.</summary>
public sealed partial class Foe84Attack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How far to the side each lamp circles. Below 0, it first flies out downwards, otherwise upwards.</summary>
    [Read] public List<float> circleRange { get; private set; } = [];

    /// <summary>
    /// Factors for a lamp's speed, of which one is drawn for each lamp. Below 0, it circles the other way round.
    /// </summary>
    [Read] public List<float> direction { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(circleRange, bulletConfig.Count);
        limits.NotEmpty(direction);
    }
}
