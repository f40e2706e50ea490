/*
 * Runs a small status machine: DidEnter picks Prepare for a visible foe or Stay for one already
 * hidden. Prepare hides and halts the foe for a while, then passes to Stay, which searches for a
 * target once per interval. As soon as a target is found, Over calls ChooseAttack with the foe
 * still hidden.
 */
namespace Game.Battle;

/// <summary>The foe vanishes, and begins its attack while it is hidden. The attack shows it again.</summary>
[StatusType<FoeBlinkMoveStatus>]
public partial class FoeBlinkMove : FoeBaseMove
{
    private const float SearchInterval = 1;

    public FoeBlinkMoveConfig moveConfig => (FoeBlinkMoveConfig)config;
    public override FoeMoveType moveType => FoeMoveType.Normal;
    public override bool canMix => !enemy.isHidden;
    public override bool stopHurtAnime => true;
    public override bool TakesOverHidden => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeBlinkMoveStatus.Prepare] = runPrepareAction;
        statusActions[FoeBlinkMoveStatus.Stay] = runStayAction;
        statusActions[FoeBlinkMoveStatus.Over] = ChooseAttack;
        updateActions[FoeBlinkMoveStatus.Prepare] = dt => GoOn(dt, FoeBlinkMoveStatus.Stay);
        // Stay leads to itself, so that runStayAction searches again after each interval without a
        // target.
        updateActions[FoeBlinkMoveStatus.Stay] = dt => GoOn(dt, FoeBlinkMoveStatus.Stay);
    }

    public override bool IsValidNextState(State? next) => baseStatus == FoeBlinkMoveStatus.None ? EndsOrReshapes(next) : next != null;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        baseStatus = enemy.isHidden ? FoeBlinkMoveStatus.Stay : FoeBlinkMoveStatus.Prepare;
    }

    public void runPrepareAction()
    {
        HideByState(true);
        enemy.removeLinearVelocity();
        // The longer of the two counts: an animation of 0.4 seconds with a disappearTime of 1
        // waits 1 second.
        Clock.Start(Math.Max(enemy.playDisappearAnime(), moveConfig.disappearTime));
    }

    public void runStayAction()
    {
        // The clock starts before the search, so a search that finds nothing already has its next
        // wait set.
        Clock.Start(SearchInterval);
        findTarget();
        if (target != null)
            baseStatus = FoeBlinkMoveStatus.Over;
    }
}

public enum FoeBlinkMoveStatus
{
    None = 0,

    /// <summary>The foe vanishes.</summary>
    Prepare = 1,

    /// <summary>The foe looks for a target.</summary>
    Stay = 2,

    Over = 3,
}
