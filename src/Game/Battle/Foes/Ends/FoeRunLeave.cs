/*
 * Runs the foe to the left or right side of the field, fades it out there and removes it. Prepare
 * sets _targetVec and the speed, and its update waits for the foe to arrive. Only then does Stay
 * call BeginLeaving, so the foe still counts for the stage while it runs. FadeOut then works off
 * the clock started in Stay, and Over removes the foe.
 */
namespace Game.Battle;

/// <summary>The foe runs to the edge of the field, and is gone.</summary>
[StatusType<FoeRunLeaveStatus>]
public partial class FoeRunLeave : FoeBaseLeave
{
    private const float FadeTime = 1 / 6f;

    private Vector2 _targetVec;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public FoeLeaveConfig? config { get; private set; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeRunLeaveStatus.Prepare] = runPrepareAction;
        statusActions[FoeRunLeaveStatus.Stay] = runStayAction;
        statusActions[FoeRunLeaveStatus.Over] = runOverAction;
        updateActions[FoeRunLeaveStatus.Prepare] = _ =>
        {
            // Allows a distance of 1, because a foe that moves in steps seldom hits the exact
            // point.
            if (Vector2Convert.similar(enemy.footCenter, _targetVec, 1))
                baseStatus = FoeRunLeaveStatus.Stay;
        };
        updateActions[FoeRunLeaveStatus.Stay] = dt =>
        {
            if (FadeOut(dt))
                baseStatus = FoeRunLeaveStatus.Over;
        };
    }

    public override void loadConfig() => config = enemyData.leaveConfig;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.disableHitFlyByState = true;
        baseStatus = FoeRunLeaveStatus.Prepare;
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (!disposed)
        {
            enemy.removeLinearVelocity();
            HideByState(false);
        }

        // Reset on disposal too, unlike the speed and the hiding above.
        enemy.disableHitFlyByState = false;
        baseStatus = FoeRunLeaveStatus.None;
        base.WillExit(next, disposed);
    }

    public virtual void runPrepareAction()
    {
        enemy.playWalkAnime();
        var field = battleObject.edge.moveRect;
        var half = enemy.size.X / 2;
        // The foe's own direction goes before the configured one. Only Right leads to the right;
        // anything else, null included, leads to the left.
        var left = (enemy.leaveDirection ?? config?.direction) != Lowercase.Right;
        // Half the width keeps the whole foe inside: on a field from 0 to 1000, a foe 80 wide
        // stops at 40 or 960. Its height stays the same.
        _targetVec = new Vector2(left ? field.X + half : field.Right - half, enemy.footCenter.Y);
        enemy.updateLinearVelocity(config?.speed ?? 0, _targetVec);
    }

    public virtual void runStayAction()
    {
        BeginLeaving();
        Clock.Start(FadeTime);
        enemy.playHoldAnime();
    }

    public virtual void runOverAction() => Remove();
}

public enum FoeRunLeaveStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
