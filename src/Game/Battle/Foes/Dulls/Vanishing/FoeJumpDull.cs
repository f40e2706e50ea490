/*
 * Counts time towards the next jump and leaves the jump itself to FoeHop. React starts the hop,
 * and while its status is not None, Reacts is true and updates go to the hop instead of the timer.
 * The hop gets getAwayPos to find its landing place, and a callback that sets baseStatus to Stay.
 */
namespace Game.Battle;

/// <summary>A pause in which the foe jumps out of sight and lands elsewhere, at intervals or after too many hits.</summary>
public class FoeJumpDull : FoeBaseTouchyDull
{
    private FoeHop hop = null!;

    /// <summary>Seconds of all pauses since the last jump.</summary>
    private float currentDullDelay;

    public FoeJumpDullConfig? dullConfig => config as FoeJumpDullConfig;
    public override bool canMix => !enemy.isHidden;

    protected override bool Reacts => hop.Status != FoeHopStatus.None;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        hop = new FoeHop(enemy, getAwayPos, () => baseStatus = FoeDullStatus.Stay);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hop.Stop();
        ShowUnlessTakenOver(next, disposed);
        base.WillExit(next, disposed);
    }

    public override void updateStayAction(float dt)
    {
        // The timer stands still during a hop and outlives the pause: with an interval of 5,
        // pauses of 3 and 2 seconds together bring on a jump.
        if (Reacts)
            hop.Update(dt);
        else if (dullConfig is { interval: > 0 } jumps && (currentDullDelay += dt) >= jumps.interval)
            BeginReaction();

        enemy.updateDullDelay(dt);
        // Time that runs out in another phase of the hop doesn't end the pause until the hop
        // reaches one of these two.
        if (TimeIsUp && hop.Status is FoeHopStatus.None or FoeHopStatus.Stay)
            baseStatus = FoeDullStatus.StayOver;
    }

    public Vector2 getAwayPos() => FoeLandings.Away(enemy, attackTarget ?? enemy, range) + FoeLandings.AnyOf(dullConfig!.pos);

    protected override bool IsShownBy(string moment) => FoeHop.Shows(moment);

    protected override void React()
    {
        currentDullDelay = 0;
        hop.Start(dullConfig!.disappearAni, dullConfig.disappearTime, dullConfig.appearAni);
    }
}
