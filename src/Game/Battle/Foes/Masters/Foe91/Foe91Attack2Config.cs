namespace Game.Battle;

/// <summary>Settings of <see cref="Foe91Attack2"/>, whose hoops are all thrown at once.</summary>
public sealed partial class Foe91Attack2Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    /// <summary>How far out each hoop goes.</summary>
    [Read] public List<float> circleRange { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.oneOrMoreBullets("bullet");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        limits.Holds(circleRange, bulletConfig.Count);
    }
}
