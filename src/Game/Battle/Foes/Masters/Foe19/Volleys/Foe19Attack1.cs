namespace Game.Battle;

/// <summary>The captain's plain volley. He doesn't turn to the hero while he shoots.</summary>
public class Foe19Attack1 : FoeBulletAttack
{
    /// <summary>Seconds for which the captain stands still after the longer volleys.</summary>
    private const float RestTime = 1;

    protected override bool KeepsFacing => false;

    protected IEnumerable<AttackStep> Rest()
    {
        enemy.playHoldAnime();
        yield return RestTime;
        status = FoeAttackStatus.Over;
    }
}

public class Foe19Attack1Config : FoeShootAttackConfig
{
    protected override void StateLimits(AttackLimits limits) => limits.Known(bullet);
}
