namespace Game.Battle;

/// <summary>Bursts in turn, while she follows at <c>speed</c>. Her own way to the hero takes <c>prepareTime</c>.</summary>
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
