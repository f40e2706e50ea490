namespace Game.Battle;

/// <summary>
/// The escort chief winds up, and nothing can aim at him meanwhile. Then he is beside the hero at once, and slams the ground.
/// </summary>
public abstract class Foe26BaseSlamAttack : FoeBombAttack
{
    private const float Gap = 1;

    /// <summary>Where the foe lands.</summary>
    protected Vector2 targetVec { get; private set; }

    /// <summary>The middle of the bursting ground, ahead of <see cref="targetVec"/>.</summary>
    protected Vector2 attackVec { get; private set; }

    public override void prepare() => Perform(Slam());

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        canBeFind = true;
    }

    public override void FoeMoveObject_SetOver()
    {
        base.FoeMoveObject_SetOver();
        canBeFind = true;
    }

    protected abstract void AimWarning();

    private IEnumerable<AttackStep> Slam()
    {
        BeginWindUp();
        canBeFind = false;
        enemy.disableHitFlyByState = true;
        targetVec = enemy.getMovePosition(Shots.TargetFoot + new Vector2(Shots.OwnSide * Gap, 0));
        attackVec = targetVec + new Vector2((targetVec.X < enemy.footCenter.X ? -1 : 1) * config.range * SandShock.Lead, 0);
        AimWarning();
        warningObject.showWarning(config.warningTime, attackRange, UnitWarningFollowType.Position);
        yield return enemy.playAttackPrepareAnime(config);
        yield return config.waitingTime;

        resetHurtId();
        enemy.footCenter = targetVec;
        SandShock.Put(enemy, attackVec, config.range);
        yield return enemy.playAttackAnime(config);
        runOverAction();
    }
}
