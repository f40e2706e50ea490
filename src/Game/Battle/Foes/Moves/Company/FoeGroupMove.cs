/*
 * Lets a leader walk as a FoeRelativeMove while it is in its part of the field, and otherwise
 * carries it past the hero and brings its company in again. Its own status runs beside the
 * inherited baseStatus: in PrepareOver the base class does the walking, while ChangeSides sets
 * baseStatus to None, for which no update action is registered, so the walk rests. Update then
 * drives the cycle from ChangeSides through CallBack to Lead, waiting for the company before each
 * of the last two.
 */
namespace Game.Battle;

/// <summary>
/// A leader's walk. When the leader has left its part of the field, it changes to the hero's other side, and its company enters
/// the field anew.
/// </summary>
public class FoeGroupMove : FoeRelativeMove
{
    public FoeGroupMoveConfig? moveConfig => config as FoeGroupMoveConfig;

    public FoeGroupMoveStatus status { get; private set; }

    private bool IsInArea
    {
        get
        {
            if (moveConfig is not { hasMoveArea: true, moveArea: var area })
                return true;

            var floor = battleObject.edge.moveRect;
            // A share of the field's width, not a position: on a field that begins at X -10 and is
            // 20 wide, a foe at X 5 has 0.75.
            var share = (enemy.footCenter.X - floor.X) / floor.Width;
            return moveConfig.outside ? area.Y <= share && share <= area.X : area.X <= share && share <= area.Y;
        }
    }

    public override void enterPrepareAction(State? previousState)
    {
        if (IsInArea)
            Lead();
        else
            ChangeSides();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        switch (status)
        {
            // The order of the enum counts here: from AttackPrepare on, an attack that has begun
            // is no longer broken off by a change of sides.
            case FoeGroupMoveStatus.PrepareOver when baseStatus <= FoeRelativeMoveStatus.StayOver && !IsInArea:
                ChangeSides();
                break;
            case FoeGroupMoveStatus.Stay when enemy.CompanyIsGone:
                CallBack();
                break;
            case FoeGroupMoveStatus.StayOver when enemy.AllOfCompanyDo(Move):
                Lead();
                break;
        }
    }

    /// <summary>
    /// Distance plays no part, unlike in the base class: the attack phase ends once no member is in
    /// its Prepare state, or at maxMoveTime.
    /// </summary>
    public override bool canTriggerAttack() => !enemy.AnyOfCompanyDoes(Prepare);

    public override Vector2 getAwayTargetPos() => enemy.getAwayTargetPos(attackTarget ?? target!, range, resetDirection, groupMove: true);

    private void Lead()
    {
        status = FoeGroupMoveStatus.PrepareOver;
        baseStatus = FoeRelativeMoveStatus.Prepare;
    }

    private void ChangeSides()
    {
        status = FoeGroupMoveStatus.Stay;
        baseStatus = FoeRelativeMoveStatus.None;
        var (foot, heroX) = (enemy.footCenter, battleObject.hero.footCenter.X);
        enemy.removeLinearVelocity();
        // The new place depends on range, not on the old gap: with the hero at X 10 and a range of
        // 3, a leader at 14 lands at 7, and one at 6 lands at 13.
        enemy.movePosition(foot with { X = heroX + (foot.X > heroX ? -range : range) });
        enemy.SendCompanyAway();
    }

    private void CallBack()
    {
        status = FoeGroupMoveStatus.StayOver;
        foreach (var foe in enemy.avatarFoes.Array)
        {
            foe.flipPrepareX = !foe.flipPrepareX;
            foe.enterPrepareState();
        }
    }
}

public enum FoeGroupMoveStatus
{
    None,
    Prepare,

    /// <summary>The leader walks.</summary>
    PrepareOver,

    /// <summary>The leader waits until its company is gone.</summary>
    Stay,

    /// <summary>The leader waits until its company is back.</summary>
    StayOver,
    Over,
}
