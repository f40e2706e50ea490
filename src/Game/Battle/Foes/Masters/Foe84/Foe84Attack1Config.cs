namespace Game.Battle;

/// <summary>Lamps that are let out at once.</summary>
public sealed class Foe84Attack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How far to the side each circles; below 0 it flies out downwards.</summary>
    public List<float> circleRange { get; private set; } = [];

    /// <summary>One is drawn for each: the factor of its speed.</summary>
    public List<float> direction { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
        circleRange = parameters.floatListValue("circleRange");
        direction = parameters.floatListValue("direction");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(circleRange, bulletConfig.Count);
        limits.NotEmpty(direction);
    }
}
