namespace Game.Battle;

/// <summary>Hoops that are thrown at once.</summary>
public sealed class Foe91Attack2Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How far out each of them goes.</summary>
    public List<float> circleRange { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
        circleRange = parameters.floatListValue("circleRange");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(circleRange, bulletConfig.Count);
    }
}
