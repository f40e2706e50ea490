namespace Game.Battle;

/// <summary>The foe comes out of the ground, winds up, and charges.</summary>
public class FoeDigDashAttack : FoeBaseDigAttack
{
    public override float attackRange => base.attackRange + config.speed * config.moveTime;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.checkResetDirection = false;
        _moveObject!.StopAfter(config.moveTime);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        Surfacing.update(dt);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
            enemy.checkResetDirection = true;
        base.WillExit(next, disposed);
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
