/*
 * Plays a stroke, summons two parts during it, and hides the foe once the parts are released.
 * DidEnter starts Prepare, whose animation raises the event that summons; each foe then created
 * goes through createUnitAction into pair. Stay asks pair on every update whether it can release
 * them, and Over makes the foe invisible. WillExit cuts the link to the summon.
 */
namespace Game.Battle;

/// <summary>
/// With one stroke the foe splits into a left and a right part, which fight in its place while it stays hidden.
/// </summary>
[StatusType<FoeSplitSummonMoveStatus>]
public partial class FoeSplitSummonMove : FoeBaseMove
{
    private static readonly int[] LeftBodies = [213, 339];
    private static readonly int[] RightBodies = [214, 340];

    private FoePairCall pair = null!;
    private FoeSummonObject? summonObj;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        pair = new FoePairCall(enemy, LeftBodies, RightBodies);
        statusActions[FoeSplitSummonMoveStatus.Prepare] = runPrepareAction;
        statusActions[FoeSplitSummonMoveStatus.Over] = () => enemy.visible = false;
        updateActions[FoeSplitSummonMoveStatus.Prepare] = dt => GoOn(dt, FoeSplitSummonMoveStatus.Stay);
        updateActions[FoeSplitSummonMoveStatus.Stay] = _ =>
        {
            // A failed try is simply repeated on the next update. Over has no update action, so
            // from there the move ends only by a call from elsewhere.
            if (pair.TryRelease())
                baseStatus = FoeSplitSummonMoveStatus.Over;
        };
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.removeLinearVelocity();
        baseStatus = FoeSplitSummonMoveStatus.Prepare;
    }

    public override void WillExit(State? next, bool disposed)
    {
        // The handler has to go before the reference is dropped; otherwise a summon that outlives
        // the move would still add foes to pair.
        summonObj?.createUnitAction -= createUnitAction;
        summonObj = null;
        if (!disposed)
            HideByState(false);
        enemy.timeScaleRate = 1;
        base.WillExit(next, disposed);
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name != "event.atk.trigger")
            return;

        summonObj = Summon((config as FoeSplitSummonMoveConfig)?.summon);
        // Attached after Summon has returned, so pair hears of the units that are created from
        // then on.
        summonObj?.createUnitAction += createUnitAction;
    }

    public void runPrepareAction()
    {
        // The clock takes its time from the result of playAnime, which ties the length of Prepare
        // to the stroke.
        Clock.Start(enemy.playAnime("atk1", false));
        HideByState(true);
        BeUntouchable(true);
    }

    private void createUnitAction(FoeSummonUnitConfig entry, Foe foe) => pair.Add(foe);
}

public enum FoeSplitSummonMoveStatus
{
    None = 0,

    /// <summary>The stroke with which the foe splits.</summary>
    Prepare = 1,

    /// <summary>The foe waits for its parts.</summary>
    Stay = 2,

    Over = 4,
}
