namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe90Attack1"/>. The foe follows the hero at <c>speed</c>, and its last way to him takes
/// <c>prepareTime</c>.
/// </summary>
public sealed partial class Foe90Attack1Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public float interval { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        if (bulletConfig.Count > 0)
            limits.Known(bulletConfig);
    }
}
