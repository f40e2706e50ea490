/*
 * Delays the usual attack phases until the foe has surfaced: prepare starts Surfacing instead of
 * the wind-up, Update drives it, and OnSurface enters Prepare. From there the wind-up and the
 * charge follow, and the end is passed on through mainFoe, if there is one.
 */
namespace Game.Battle;

/// <summary>The foe comes out of the ground, winds up, and charges.</summary>
public class FoeDigDashAttack : FoeBaseDigAttack
{
    /// <summary>
    /// Speed 8 for 0.5 seconds of moving adds 4, and the warning covers that too.
    /// </summary>
    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    public override void Update(float dt)
    {
        base.Update(dt);
        Surfacing.update(dt);
    }

    public override void prepare() => Surfacing.start(0);

    public override void runPrepareAction()
    {
        enemy.resetDirection();
        base.runPrepareAction();
    }

    public override void runWarningAction() => WarnAhead(Capped(config.warningTime), attackRange);

    /// <summary>The attack of the foe's partner ends with this one.</summary>
    public override void runOverAction()
    {
        base.runOverAction();
        enemy.mainFoe?.distributeSummonAction.Tell(FoeSummonMsg.ExitAttack);
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        FoeAttackAtkObject_TriggerAttackEvent();
    }

    protected override void OnSurface() => status = FoeAttackStatus.Prepare;
}
