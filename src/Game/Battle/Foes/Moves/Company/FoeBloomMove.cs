/*
 * Keeps a plant standing while its sower's events move it between the stages Bud, Flower and Seat.
 * The stage lives in enemyData and outlasts this state, whereas status only tells what the plant
 * is doing now. DidEnter subscribes Raise and Lower to the sower, and WillExit must remove both.
 * Raise goes up one stage at a time; Lower only turns a seat back into a flower, so a bloom never
 * closes to a bud.
 */
namespace Game.Battle;

/// <summary>
/// A bud that another foe has sown. It stands still; that foe lets it bloom, and opens or closes it as its seat.
/// </summary>
public class FoeBloomMove : FoeMove
{
    private const int Bud = 1, Flower = 2, Seat = 3;

    /// <summary>A flower's health, as a multiple of the bud's.</summary>
    private const float BloomHealthRate = 5;

    /// <summary>
    /// Kept from entry to exit, so that the handlers are removed from the same foe that they were
    /// added to.
    /// </summary>
    private Foe? sower;

    public FoeBloomMoveStatus status { get; private set; }
    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>
    /// A closed bud can't attack, but other states may still replace this one; a null state is
    /// refused.
    /// </summary>
    public override bool IsValidNextState(State? next) =>
        next != null && (status != FoeBloomMoveStatus.Prepare || next.stateType != enemyData.attackStateType);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        sower = enemy.mainFoe;
        if (sower == null)
            return;

        sower.increaseAvatarStageEvent += Raise;
        sower.decreaseAvatarStageEvent += Lower;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (status == FoeBloomMoveStatus.Stay && Clock.Passed(dt))
            Stand(FoeBloomMoveStatus.StayOver);
    }

    public override void WillExit(State? next, bool disposed)
    {
        if (sower != null)
        {
            sower.increaseAvatarStageEvent -= Raise;
            sower.decreaseAvatarStageEvent -= Lower;
        }

        (sower, status) = (null, FoeBloomMoveStatus.None);
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// On a later entry the stage decides, so a plant that has bloomed doesn't stand as a bud
    /// again.
    /// </summary>
    public override void enterPrepareAction(State? previous) =>
        Stand(enemyData.stage == Bud ? FoeBloomMoveStatus.Prepare : FoeBloomMoveStatus.StayOver);

    /// <param name="meant">Null for all buds.</param>
    private void Raise(Foe? meant)
    {
        if (meant != null && meant != enemy)
            return;

        if (enemyData.stage == Bud)
        {
            status = FoeBloomMoveStatus.Stay;
            // The clock runs for the length of the animation, after which Update lets the flower
            // stand.
            Clock.Start(enemy.playAnime("bloom", false));
            enemyData.changeMaxHealth(enemyData.maxHealth, BloomHealthRate);
            enemyData.updateNextStage(Flower);
            enemy.increaseStage();
        }
        else if (enemyData.stage == Flower)
        {
            // The stage is Flower as soon as blooming begins, so a second raise during the
            // animation makes a seat at once, and StayOver ends the wait for the clock.
            enemyData.updateNextStage(Seat);
            enemy.increaseStage();
            Stand(FoeBloomMoveStatus.StayOver);
        }
    }

    /// <param name="meant">Null for all buds.</param>
    private void Lower(Foe? meant)
    {
        // Ignores calls meant for another foe, and any call while this one isn't a seat.
        if (meant != null && meant != enemy || enemyData.stage != Seat)
            return;

        enemyData.updateNextStage(Flower);
        enemy.decreaseStage();
        Stand(FoeBloomMoveStatus.StayOver);
    }

    private void Stand(FoeBloomMoveStatus phase)
    {
        status = phase;
        enemy.playHoldAnime();
    }
}

public enum FoeBloomMoveStatus
{
    None,

    /// <summary>A closed bud.</summary>
    Prepare,

    /// <summary>The bud blooms.</summary>
    Stay,

    StayOver,
}
