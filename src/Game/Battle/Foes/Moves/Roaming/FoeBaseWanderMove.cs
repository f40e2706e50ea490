/*
 * Moves a foe by a clock that switches between trotting and resting, with durations and hit rules
 * that subclasses supply through Habits. Init builds the bounce and jump helpers, so it must run
 * before Update. When a phase ends, WantsToStrike may replace the next one with an attack. Enough
 * normal hits also lead to an attack or to a jump, which takes over Update until GoOnAfterJump
 * resumes the interrupted phase. The heading in targetRadian is shared by trotting, bouncing and
 * resuming.
 */
namespace Game.Battle;

/// <summary>
/// The foe trots straight ahead and rests by turns, and bounces off the walls. Hits make it jump over its target, or attack.
/// </summary>
public abstract class FoeBaseWanderMove : FoeMove
{
    private const float ShortestJump = 0.5f;

    private FoeBounce bounce = null!;
    private FoeHop jump = null!;
    private Vector2 targetVec;
    private float targetRadian;
    private int curHitCount;

    public FoeWanderMoveStatus wanderStatus { get; private set; }
    public override FoeMoveType moveType => FoeMoveType.Normal;
    public override bool needMoveObject => true;

    /// <summary>
    /// Durations are in the clock's seconds; a null Hurt means that hits provoke no reaction.
    /// </summary>
    protected abstract (float EscapeTime, float HoldTime, FoeMoveHurtConfig? Hurt) Habits { get; }

    /// <summary>Whether the foe attacks now. Asked at the end of each trot and each rest.</summary>
    protected virtual bool WantsToStrike => false;

    private bool Jumps => jump.Status != FoeHopStatus.None;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        bounce = new FoeBounce(enemy);
        jump = new FoeHop(enemy, () => targetVec, GoOnAfterJump);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
        // A running jump comes first, so Clock.Passed isn't called here and the interrupted phase
        // keeps its remaining time.
        if (Jumps)
            jump.Update(dt);
        else if (wanderStatus == FoeWanderMoveStatus.None || !Clock.Passed(dt))
            return;
        else if (WantsToStrike)
            ChooseAttack();
        else if (wanderStatus == FoeWanderMoveStatus.Prepare)
            Rest();
        else
            Trot();
    }

    public override void WillExit(State? next, bool disposed)
    {
        wanderStatus = FoeWanderMoveStatus.None;
        jump.Stop();
        if (!disposed)
            HideByState(false);
        base.WillExit(next, disposed);
    }

    public override void enterPrepareAction(State? previous)
    {
        curHitCount = 0;
        var way = enemy.moveTargetVec - enemy.footCenter;
        // A split illusion heads for moveTargetVec, the others in a random direction. Atan2 turns
        // the way into an angle: (0, 2) gives pi/2, (-3, 0) gives pi.
        targetRadian = enemy is { isIllusion: true, splitObj: not null }
            ? MathF.Atan2(way.Y, way.X)
            : FloatConvert.toCCRandomMINUS11(MathF.PI);
        // The sign of a random draw decides whether the foe trots first; otherwise it attacks if
        // it wants to, and else rests.
        if (FloatConvert.toCCRandomMINUS11(1) < 0)
            Trot();
        else if (WantsToStrike)
            ChooseAttack();
        else
            Rest();
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        // Without this test, a movement step would push a foe that rests or is in the middle of a
        // jump.
        if (wanderStatus == FoeWanderMoveStatus.Prepare && !Jumps)
            enemy.updateLinearVelocity(config.speed, targetRadian);
    }

    public override void beginContactWithEdge(Contact2D contact)
    {
        if (bounce.Off(contact, targetRadian) is { } radian)
            targetRadian = getTargetRadian(radian);
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        // The increment stands last, so hits refused by the earlier tests aren't counted. With a
        // count of 3, the first two hits return here and the third gets a reaction.
        if (isStateOver || Jumps || Habits.Hurt is not { } patience || !parameters.IsNormalAttack || ++curHitCount < patience.count)
            return;

        // Counting starts over even if a jump is due and there is no target to jump over.
        curHitCount = 0;
        if (patience.action == FoeHurtAction.attack)
            ChooseAttack();
        else if (patience.action == FoeHurtAction.jump && attackTarget is { } other)
            JumpOver(other);
    }

    protected override bool IsShownBy(string moment) => moment == "event.show.trigger";

    private void Trot()
    {
        wanderStatus = FoeWanderMoveStatus.Prepare;
        targetRadian = getTargetRadian(targetRadian);
        enemy.playWalkAnime();
        Clock.Start(Habits.EscapeTime);
    }

    private void Rest()
    {
        wanderStatus = FoeWanderMoveStatus.Stay;
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
        // A rest takes half of HoldTime plus a random part of the other half: 2 gives between 1
        // and 2 seconds.
        Clock.Start(Habits.HoldTime / 2 + FloatConvert.toCCRandom01(Habits.HoldTime / 2));
    }

    private void JumpOver(Unit other)
    {
        enemy.removeLinearVelocity();
        // Mirrors the foe's X at the target and keeps its Y: from 2, over a target at 5, it lands
        // at 2 * 5 - 2 = 8.
        targetVec = enemy.footCenter with { X = 2 * other.footCenter.X - enemy.footCenter.X };
        jump.Start(enemy.jump1Anime, ShortestJump, enemy.jump2Anime);
    }

    private void GoOnAfterJump()
    {
        // The jump left wanderStatus alone, so it still tells which phase to resume. A trot needs
        // its velocity again, because JumpOver removed it.
        if (wanderStatus == FoeWanderMoveStatus.Stay)
        {
            enemy.playHoldAnime();
            return;
        }

        enemy.updateLinearVelocity(config.speed, targetRadian);
        enemy.playWalkAnime();
    }
}

public enum FoeWanderMoveStatus
{
    None,

    /// <summary>The foe trots.</summary>
    Prepare,

    /// <summary>The foe rests.</summary>
    Stay,
}
