/*
 * Makes the foe wait for moveTime before its usual walk, unless it comes from the Prepare state.
 * During the wait, Update switches between standing and stepping by the target's distance. When
 * the clock runs out, status returns to None and baseStatus to Prepare, which hands control to the
 * base move.
 */
namespace Game.Battle;

/// <summary>After an attack the foe stays on its spot for a while, and steps in place when its target is near.</summary>
public class FoeKeepMove : FoeMove
{
    /// <summary>
    /// Keeps the animation from flickering at the border: with a range of 3, stepping starts within
    /// 2.5 and stops beyond 3.5.
    /// </summary>
    private const float Margin = 0.5f;

    public FoeKeepMoveConfig moveConfig => (FoeKeepMoveConfig)config;
    public FoeKeepMoveStatus status { get; private set; }
    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>
    /// With baseStatus at None, EndsOrReshapes decides; otherwise any state but null may follow.
    /// </summary>
    public override bool IsValidNextState(State? next) => baseStatus == FoeMoveStatus.None ? EndsOrReshapes(next) : next != null;

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeKeepMoveStatus.None)
            return;

        if (Clock.Passed(dt))
        {
            status = FoeKeepMoveStatus.None;
            baseStatus = FoeMoveStatus.Prepare;
        }
        else if (status == FoeKeepMoveStatus.Stay && TargetIsWithin(range - Margin))
        {
            status = FoeKeepMoveStatus.StayOver;
            enemy.playWalkAnime();
        }
        else if (status == FoeKeepMoveStatus.StayOver && !TargetIsWithin(range + Margin))
        {
            Stand();
        }
    }

    public override void WillExit(State? next, bool disposed)
    {
        status = FoeKeepMoveStatus.None;
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        // A null previous state isn't Prepare, so it leads to the wait as well.
        if (previous?.sourceStateType == Prepare)
        {
            base.enterPrepareAction(previous);
            return;
        }

        Clock.Start(moveConfig.moveTime);
        Stand();
    }

    /// <summary>
    /// No target counts as out of reach, so a stepping foe goes back to standing.
    /// </summary>
    private bool TargetIsWithin(float distance) => attackTarget is { } other && enemy.inRange(other, distance);

    private void Stand()
    {
        status = FoeKeepMoveStatus.Stay;
        enemy.playHoldAnime();
        enemy.removeLinearVelocity();
    }
}

public enum FoeKeepMoveStatus
{
    None,

    /// <summary>The foe stands.</summary>
    Stay = 2,

    /// <summary>The foe steps in place.</summary>
    StayOver,
}
