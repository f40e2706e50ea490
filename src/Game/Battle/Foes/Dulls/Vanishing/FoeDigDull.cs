/*
 * Lays its own digStatus over the pause of the base class: None, Prepare, Stay, Over.
 * runPrepareOverAction starts it, and Update moves it on each time Clock runs out. While the foe
 * digs, baseStatus is None, and it becomes Stay once the foe is under. From then on the base hooks
 * for staying and going away also apply the digging speed. WillExit resets digStatus and stops the
 * trail.
 */
namespace Game.Battle;

/// <summary>After its pause the foe walks a few steps, digs itself in, and spends the rest of its time away below the ground.</summary>
public class FoeDigDull : FoeRelativeDull
{
    private FoeBurrow burrow = null!;

    public FoeDigDullConfig? dullConfig => config as FoeDigDullConfig;

    public FoeDigDullStatus digStatus { get; private set; }

    public override bool canMix => !enemy.isHidden;

    public override bool stopHurtAnime => true;

    private bool Underground => digStatus == FoeDigDullStatus.Over;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        burrow = new FoeBurrow(enemy);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        // Comes before the isStateOver check, so the trail goes on while the foe is under.
        // Clock.Passed stands last in the next condition, so this method ticks the clock only
        // during Prepare and Stay.
        if (Underground)
            burrow.UpdateTrail(dt);
        else if (isStateOver || digStatus == FoeDigDullStatus.None || !Clock.Passed(dt))
            return;
        else if (digStatus == FoeDigDullStatus.Prepare)
            runDigStayAction();
        else
            runDigOverAction();
    }

    public override void WillExit(State? next, bool disposed)
    {
        digStatus = FoeDigDullStatus.None;
        burrow.StopTrail();
        base.WillExit(next, disposed);
    }

    public override void runPrepareOverAction()
    {
        base.runPrepareOverAction();
        digStatus = FoeDigDullStatus.Prepare;
        Clock.Start(dullConfig?.walkTime ?? 0);
    }

    public virtual void runDigStayAction()
    {
        digStatus = FoeDigDullStatus.Stay;
        baseStatus = FoeRelativeDullStatus.None;
        Clock.Start(burrow.DigIn());
    }

    public virtual void runDigOverAction()
    {
        digStatus = FoeDigDullStatus.Over;
        enemy.opacity = 0;
        ThrowUpEarth();
        burrow.StartTrail();
        baseStatus = FoeRelativeDullStatus.Stay;
    }

    public override void runStayAction()
    {
        base.runStayAction();
        DigFast();
    }

    public override void runAwayAction()
    {
        base.runAwayAction();
        DigFast();
    }

    public override void runStayOverAction()
    {
        base.runStayOverAction();
        burrow.StartStanding();
    }

    public override void updateStayOverAction(float dt)
    {
        // Null from Restless keeps the current range.
        range = burrow.Restless(dt, enemyData.atkSkillObj.dullRange) ?? range;
        base.updateStayOverAction(dt);
    }

    public override Vector2 getAwayTargetPos()
    {
        if (!Underground || attackTarget is not { } target)
            return base.getAwayTargetPos();

        // In degrees: with the target at X 500 and the foe at 300 this is -180; with the foe at
        // 500 or beyond it is 0.
        var ownSide = target.footCenter.X > enemy.footCenter.X ? -180 : 0;
        return enemy.getMoveTargetPos(target, range, FloatConvert.toRadian(config!.angle.Cycled(enemyData.foeIndex, ownSide)));
    }

    private void DigFast()
    {
        // Runs after the base action, to override its moveSpeed. A digSpeed of zero or less leaves
        // that speed as it is.
        if (Underground && dullConfig is { digSpeed: > 0 } fast)
            moveSpeed = fast.digSpeed;
    }
}

public enum FoeDigDullStatus
{
    None = 0,

    /// <summary>The foe walks.</summary>
    Prepare = 1,

    /// <summary>The foe digs itself in.</summary>
    Stay = 2,

    /// <summary>The foe is below the ground.</summary>
    Over = 3,
}
