namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe103Attack8"/>. <c>range</c> is the foe's distance from the hero, <c>atkTime</c> the pause after each
/// seal.
/// </summary>
public sealed partial class Foe103Attack8Config : FoeAttackConfig
{
    /// <summary>Seconds from the beginning of a strike until its seal falls.</summary>
    [Read] public float disappearTime { get; private set; }

    /// <summary>The foe changes its place before each strike.</summary>
    [Read] public bool disappear { get; private set; }

    [Read("bullet")] public List<BulletConfig?> bulletConfig { get; private set; } = [];

    protected override void StateLimits(AttackLimits limits) => limits.Known(bulletConfig);
}
