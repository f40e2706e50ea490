/*
 * Turns a hurt into a flight: hurt calls RunOff, which starts the run, and Update follows it with
 * a stand and then sets baseStatus back to Prepare. While escapeStatus is None, no flight is under
 * way and a new hurt can start one. Apart from that, patience weighs the hits and can send
 * baseStatus to Over for an attack. Init must come first, as it builds the bounce helper.
 */
namespace Game.Battle;

/// <summary>The foe doesn't attack by itself: when it is hurt, it runs away at a slant, and then stands for a moment.</summary>
public class FoeEscapeMove : FoeMove
{
    private FoeBounce bounce = null!;
    private float targetRadian;
    private FoePatience patience;

    public FoeEscapeMoveConfig moveConfig => (FoeEscapeMoveConfig)config;

    public FoeEscapeMoveStatus escapeStatus { get; private set; }

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>The foe strikes back only as often as <see cref="FoeEscapeHurtConfig.max"/> allows.</summary>
    protected virtual bool Tires => false;

    /// <summary>
    /// True for a foe at X 2 with its target at 5, so it runs away from the target. Without a
    /// target the comparison with null is false.
    /// </summary>
    protected virtual bool FleesLeft => enemy.footCenter.X < attackTarget?.footCenter.X;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        bounce = new FoeBounce(enemy);
    }

    public override void DidEnter(State? previous)
    {
        patience.Calm();
        // Cleared before the base call, so that a run started during the base entry isn't wiped
        // out afterwards.
        escapeStatus = FoeEscapeMoveStatus.None;
        base.DidEnter(previous);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
        if (escapeStatus == FoeEscapeMoveStatus.None || isStateOver || !Clock.Passed(dt))
            return;

        // The end of the run leads to the stand; the end of the stand skips this block and ends
        // the flight.
        if (escapeStatus == FoeEscapeMoveStatus.Stay)
        {
            Begin(FoeEscapeMoveStatus.StayOver, moveConfig.holdTime);
            Halt();
            enemy.playHoldAnime();
            return;
        }

        // Reset before baseStatus changes, because entering Prepare may call RunOff again, as a
        // subclass does, and that new phase must last.
        escapeStatus = FoeEscapeMoveStatus.None;
        baseStatus = FoeMoveStatus.Prepare;
    }

    public override void updateCheckAttackAction(float dt) { }

    public override void hurt(UnitHurtParameters parameters)
    {
        // Further hurts during the run or the stand neither restart the clock nor change the
        // direction.
        if (escapeStatus == FoeEscapeMoveStatus.None && !isStateOver)
            RunOff();
    }

    /// <summary>Some foes attack after enough hits.</summary>
    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (patience.EndsWith(parameters, moveConfig.hurt, Tires))
            baseStatus = FoeMoveStatus.Over;
    }

    public override void beginContactWithEdge(Contact2D contact)
    {
        // Walls turn the foe only while it runs; a null result keeps the heading.
        if (escapeStatus == FoeEscapeMoveStatus.Stay && bounce.Off(contact, targetRadian) is { } radian)
            Flee(radian);
    }

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        if (escapeStatus == FoeEscapeMoveStatus.Stay)
            enemy.updateLinearVelocity(config.speed, targetRadian);
    }

    protected void RunOff()
    {
        Begin(FoeEscapeMoveStatus.Stay, moveConfig.escapeTime);
        // Takes the base move out of its own phases until Update restores Prepare at the end of
        // the flight.
        baseStatus = FoeMoveStatus.None;
        Flee(FoeBursts.Slant(FleesLeft));
        enemy.playWalkAnime();
    }

    private void Halt()
    {
        // A foe that moves by animation steps has them stopped first, then loses the velocity they
        // gave it.
        if (needMoveObject)
            atkMoveStop();
        enemy.removeLinearVelocity();
    }

    /// <param name="seconds">0 for a phase without an end.</param>
    private void Begin(FoeEscapeMoveStatus phase, float seconds)
    {
        escapeStatus = phase;
        // Negative durations count as endless too; float.MaxValue is far longer than any battle
        // lasts.
        Clock.Start(seconds > 0 ? seconds : float.MaxValue);
    }

    private void Flee(float radian)
    {
        targetRadian = getTargetRadian(radian);
        if (!needMoveObject) // else its next step takes the new direction
            enemy.updateLinearVelocity(config.speed, targetRadian);
    }
}

public enum FoeEscapeMoveStatus
{
    None,

    /// <summary>The foe runs.</summary>
    Stay,

    /// <summary>The foe stands.</summary>
    StayOver,
    Over,
}
