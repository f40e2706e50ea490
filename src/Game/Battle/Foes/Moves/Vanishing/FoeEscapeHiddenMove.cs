/*
 * Adds a flight to the cycle of FoeHiddenMove. A hit sets escapes and sends the foe away from its
 * target, and contacts with the edge turn it to a new direction. When the clock runs out, Update
 * calls triggerHide, and the base class takes over with leap, landing and strike. Flight and
 * hiding share one Clock, but never run at once, as runHidePrepareAction clears escapes before the
 * hiding begins.
 */
namespace Game.Battle;

/// <summary>The foe runs away when it is hurt, and hides. Its only attack is the strike with which it lands again.</summary>
public class FoeEscapeHiddenMove : FoeHiddenMove
{
    private FoeBounce bounce = null!;
    private float targetRadian;
    private bool escapes;

    public FoeEscapeHiddenMoveConfig escapeMoveConfig => (FoeEscapeHiddenMoveConfig)config;
    public override FoeMoveType moveType => FoeMoveType.Normal;

    protected override bool Vanishes => escapes || base.Vanishes;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        bounce = new FoeBounce(enemy);
    }

    public override bool IsValidNextState(State? next) => next != null;

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
        if (escapes && Clock.Passed(dt))
            triggerHide();
    }

    public override void WillExit(State? next, bool disposed)
    {
        escapes = false;
        base.WillExit(next, disposed);
    }

    public override void updateCheckAttackAction(float dt) { }

    public override void hurt(UnitHurtParameters parameters)
    {
        // A foe that already flees or hides ignores further hits, so they can't restart the clock.
        if (Vanishes)
            return;

        escapes = true;
        // An escapeTime of 2 hides the foe after 2 seconds; with 0 the clock sets no practical
        // limit.
        Clock.Start(escapeMoveConfig.escapeTime > 0 ? escapeMoveConfig.escapeTime : float.MaxValue);
        baseStatus = FoeMoveStatus.None;
        // Without a target the comparison is false.
        Flee(FoeBursts.Slant(toTheLeft: enemy.footCenter.X < attackTarget?.footCenter.X));
        enemy.playWalkAnime();
    }

    public override void beginContactWithEdge(Contact2D contact)
    {
        if (escapes && bounce.Off(contact, targetRadian) is { } radian)
            Flee(radian);
    }

    public override void runHidePrepareAction()
    {
        escapes = false;
        base.runHidePrepareAction();
    }

    /// <summary>
    /// Keeps the direction as well, since the next bounce is computed from it.
    /// </summary>
    private void Flee(float radian) => enemy.updateLinearVelocity(config.speed, targetRadian = getTargetRadian(radian));
}
