namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe90Attack1"/>. The foe follows the hero at <c>speed</c>, and its last way to him takes
/// <c>prepareTime</c>.
/// </summary>
public sealed class Foe90Attack1Config : FoeAttackConfig
{
    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public float interval { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletListValue("bullet");
        interval = parameters.floatValue("interval");
    }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
    }
}
