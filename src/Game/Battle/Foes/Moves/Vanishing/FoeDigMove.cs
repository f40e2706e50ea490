/*
 * Adds a digging phase in front of the statuses of FoeRelativeMove. While digsIn is set, Update
 * waits for the clock and then makes the foe invisible, starts the trail and hands over to the
 * base class with the status Prepare. From then on Update feeds the trail, and the overrides steer
 * the roaming and the approach to the target. FoeBurrow does the digging, the trail and the
 * restless standing.
 */
namespace Game.Battle;

/// <summary>The foe digs itself in, roams below the ground, and goes under its target when its turn to attack has come.</summary>
public class FoeDigMove : FoeRelativeMove
{
    private FoeBurrow burrow = null!;
    /// <summary>
    /// Set from the start of the digging until runDigStayAction. It decides what Update does and
    /// which next states are allowed.
    /// </summary>
    private bool digsIn;

    public override bool canMix => !enemy.isHidden;

    public override bool stopHurtAnime => true;
    public override bool TakesOverHidden => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        burrow = new FoeBurrow(enemy);
    }

    /// <summary>
    /// While the foe digs, its end or a change of shape can interrupt it; afterwards nothing is
    /// refused here.
    /// </summary>
    public override bool IsValidNextState(State? next) => !digsIn || EndsOrReshapes(next);

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!digsIn)
            burrow.UpdateTrail(dt);
        else if (Clock.Passed(dt))
            runDigPrepareOverAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        burrow.StopTrail();
        base.WillExit(next, disposed);
    }

    /// <summary>A foe that spent its pause below the ground needn't dig itself in.</summary>
    public override void enterPrepareAction(State? previousState)
    {
        findTarget();
        if (previousState?.sourceStateType == Dull && enemy.isHidden)
            runDigStayAction();
        else
            runDigPrepareAction();
    }

    public virtual void runDigPrepareAction()
    {
        digsIn = true;
        Clock.Start(burrow.DigIn());
    }

    public virtual void runDigPrepareOverAction()
    {
        enemy.opacity = 0;
        ThrowUpEarth();
        runDigStayAction();
    }

    public virtual void runDigStayAction()
    {
        digsIn = false;
        burrow.StartTrail();
        baseStatus = FoeRelativeMoveStatus.Prepare;
    }

    public override void runStayOverAction()
    {
        base.runStayOverAction();
        burrow.StartStanding();
    }

    public override void updateStayOverAction(float dt)
    {
        // Restless may return a new range to roam to; null keeps the present one.
        range = burrow.Restless(dt, enemyData.moveRange) ?? range;
        base.updateStayOverAction(dt);
    }

    public override void updateAttackAction(float dt)
    {
        if (target == null)
            return;

        // Steers anew on each update, because the target may move.
        enemy.updateLinearVelocity(config.speed, target.footCenter);
        if (canTriggerAttack())
            baseStatus = FoeRelativeMoveStatus.Over;
    }

    public override bool canTriggerAttack() =>
        target != null && Vector2Convert.similar(target.footCenter, enemy.footCenter, enemyData.attackRange);
}
