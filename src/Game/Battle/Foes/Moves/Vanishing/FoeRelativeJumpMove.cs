/*
 * Runs a cycle of statuses over one Clock. Prepare waits for a target and puts the distances in
 * order, CheckAttack stands and attacks when it can, and JumpOut and JumpIn carry the foe to the
 * next distance and back to CheckAttack. Over hands on to ChooseAttack. The position in the list
 * of distances is kept in enemy.otherData, so it outlasts this state, while the ordered list
 * belongs to the state itself.
 */
namespace Game.Battle;

/// <summary>The foe never walks: it stands, attacks when it can, and otherwise jumps to the next of its distances.</summary>
[StatusType<FoeRelativeJumpMoveStatus>]
public partial class FoeRelativeJumpMove : FoeBaseMove
{
    private const float SearchInterval = 1;

    /// <summary>Share of the field's height by which the foe may land above or below the middle.</summary>
    private const float Scatter = 0.3f;

    /// <summary>
    /// The distances in the order of their use; empty until updatePrepareAction first sees a
    /// target.
    /// </summary>
    private List<float> ranges = [];

    public override bool TakesOverHidden => true;

    private float JumpTime => (config as FoeRelativeJumpMoveConfig)?.jumpTime ?? 0;
    private bool TakesNearSide => config.rangeType == FoeMoveRangeType.near;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeRelativeJumpMoveStatus.Prepare] = runPrepareAction;
        statusActions[FoeRelativeJumpMoveStatus.JumpOut] = runJumpOutAction;
        statusActions[FoeRelativeJumpMoveStatus.JumpIn] = runJumpInAction;
        statusActions[FoeRelativeJumpMoveStatus.CheckAttack] = runCheckAttackAction;
        statusActions[FoeRelativeJumpMoveStatus.Over] = ChooseAttack;
        updateActions[FoeRelativeJumpMoveStatus.Prepare] = updatePrepareAction;
        updateActions[FoeRelativeJumpMoveStatus.JumpOut] = dt => GoOn(dt, FoeRelativeJumpMoveStatus.JumpIn);
        updateActions[FoeRelativeJumpMoveStatus.JumpIn] = dt => GoOn(dt, FoeRelativeJumpMoveStatus.CheckAttack);
        updateActions[FoeRelativeJumpMoveStatus.CheckAttack] = updateCheckAttackAction;
        // Both jump statuses share this action, so a jump that is broken off doesn't leave the foe
        // hidden.
        leaveActions[FoeRelativeJumpMoveStatus.JumpOut] = ShowUnlessLanding;
        leaveActions[FoeRelativeJumpMoveStatus.JumpIn] = ShowUnlessLanding;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        baseStatus = FoeRelativeJumpMoveStatus.Prepare;
    }

    public override void onUnitChanged()
    {
        base.onUnitChanged();
        // Starts over, since a jump or an attack check may have been meant for the former target.
        baseStatus = FoeRelativeJumpMoveStatus.Prepare;
    }

    public virtual bool canTriggerAttack() => target != null && enemy.canTriggerAttack(target, enemyData.attackRange, config.attackAngle);

    public void runPrepareAction()
    {
        findTarget();
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
        Clock.Start(SearchInterval);
    }

    public void updatePrepareAction(float dt)
    {
        if (target == null)
        {
            GoOn(dt, FoeRelativeJumpMoveStatus.Prepare);
            return;
        }

        // A negative index marks a foe that hasn't chosen a distance yet. It may attack from where
        // it stands before its first jump.
        var first = enemy.otherData.rangeIndex < 0;
        if (first || ranges.Count == 0)
        {
            var distance = Vector2.Distance(target.footCenter, enemy.footCenter);
            // Sorted by how close each is to the present distance: 3, 6 and 9 seen from 5 become
            // 6, 3, 9. The index then starts at 1, so the first jump uses 3 and not the 6 the foe
            // nearly stands at. Without the near side the configured order stays, and foeIndex
            // spreads the foes over it.
            ranges = TakesNearSide ? [.. config.range.OrderBy(each => MathF.Abs(each - distance))] : config.range;
            enemy.otherData.rangeIndex = TakesNearSide ? 1 : enemyData.foeIndex;
        }

        baseStatus = first ? FoeRelativeJumpMoveStatus.CheckAttack : FoeRelativeJumpMoveStatus.JumpOut;
    }

    public void runCheckAttackAction()
    {
        enemy.playHoldAnime();
        // Without a jump time the foe stays until it can attack or its target changes.
        Clock.Start(JumpTime > 0 ? JumpTime : float.MaxValue);
    }

    public void updateCheckAttackAction(float dt)
    {
        // GoOn isn't reached here, so the time until the next jump stands still while there is no
        // active target.
        if (target is not { active: true })
            return;

        enemy.updateAttackDelay(dt);
        // An attack goes before a jump that would be due in the same update.
        if (enemy.canAttack && canTriggerAttack())
            baseStatus = FoeRelativeJumpMoveStatus.Over;
        else
            GoOn(dt, FoeRelativeJumpMoveStatus.JumpOut);
    }

    public void runJumpOutAction()
    {
        HideByState(true);
        Clock.Start(enemy.playJump1Anime());
    }

    public void runJumpInAction()
    {
        Clock.Start(enemy.playJump2Anime());
        var ground = enemy.moveRects[0];
        // The index is advanced after use, so each landing takes the next distance. Without a
        // target the foe lands relative to its own place.
        var (aim, distance) = ((target ?? enemy).footCenter.X, ranges.Cycled(enemy.otherData.rangeIndex++));
        // An aim at 20 with a distance of 6 offers 14 and 26 to NearSide; otherwise it is 26, and
        // a negative distance lands on the left.
        var x = TakesNearSide ? NearSide(aim - distance, aim + distance, ground) : aim + distance;
        FoeLandings.Land(enemy, new Vector2(x, ground.Center.Y + ground.Height * FloatConvert.toCCRandomMINUS11(Scatter)));
    }

    protected override bool IsShownBy(string moment) => moment == "event.show.trigger";

    /// <summary>The one of two places that is on the ground. If both are, or neither, the one nearer to the foe.</summary>
    private float NearSide(float left, float right, Rect ground)
    {
        // On ground from 1.25 to 35.25, places at -2 and 10 give 10, as just one fits. With 14 and
        // 26 both fit, and a foe at 18 takes 14; equal gaps take the left.
        var (leftFits, x) = (left > ground.X, enemy.footCenter.X);
        if (leftFits != right < ground.Right)
            return leftFits ? left : right;

        return MathF.Abs(left - x) <= MathF.Abs(right - x) ? left : right;
    }

    private void ShowUnlessLanding(FoeRelativeJumpMoveStatus next)
    {
        // Between JumpOut and JumpIn the foe has to stay hidden, or it would show up before it has
        // moved.
        if (next != FoeRelativeJumpMoveStatus.JumpIn)
            HideByState(false);
    }
}

public enum FoeRelativeJumpMoveStatus
{
    None = 0,
    /// <summary>
    /// The foe stands and looks for a target, again after each interval.
    /// </summary>
    Prepare = 1,
    JumpOut = 2,
    JumpIn = 3,
    Over = 5,

    /// <summary>The foe stands, and attacks when it can.</summary>
    CheckAttack = 6,
}
