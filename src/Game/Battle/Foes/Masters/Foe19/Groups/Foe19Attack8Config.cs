/*
 * Supplies arrow kinds and lines to the group attacks; StateLimits checks the bullets itself and
 * leaves the group to its own check, so bulletGroup must be set first.
 */
namespace Game.Battle;

/// <summary>Settings of attacks with groups of arrows.</summary>
public partial class Foe19Attack8Config : FoeAttackConfig
{
    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public Foe66Attack4BulletGroupConfig bulletGroup { get; private set; } = null!;

    protected override void StateLimits(AttackLimits limits)
    {
        limits.Known(bulletConfig);
        bulletGroup.StateLimits(limits);
    }
}

public sealed class Foe19Attack11Config : Foe19Attack8Config;
