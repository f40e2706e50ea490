namespace Game.Battle;

/// <summary>
/// Settings of <see cref="Foe44Attack1"/>: a glide of <c>moveTime</c> seconds, then <c>count</c> strikes. The lists and
/// <c>atkNames</c> have an entry for each strike.
/// </summary>
public sealed partial class Foe44Attack1Config : CutSeriesConfig
{
    /// <summary>Shot from each wind-up on, at the times in one of the lists of <see cref="seq"/>.</summary>
    [Read("bullet1")] public BulletConfig? bulletConfig1 { get; private set; }

    [Read] public List<List<float>> seq { get; private set; } = [];

    [Read] public bool canHitFlyWhenBullet { get; private set; }

    protected override void StateLimits(AttackLimits limits)
    {
        base.StateLimits(limits);
        if (bulletConfig1 != null)
            limits.NotEmpty(seq);
    }
}

public sealed class Foe44Attack2Config : RisingBlotsConfig;

/// <summary>
/// Settings of <see cref="Foe44Attack3"/>. The circle follows the hero for <c>warningTime</c>, and the rings fill <c>range</c>.
/// </summary>
public sealed partial class Foe44Attack3Config : FoeBlinkAttackConfig
{
    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }
}
