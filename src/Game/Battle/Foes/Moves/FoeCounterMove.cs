/*
 * Keeps its distance as a FoeRelativeMove while it counts hits, and enters a counter attack when
 * enough have landed or maxMoveTime has passed. Both ways end in StrikeBack, which advances
 * counterIndex; DidEnter clears the count and timers but not the index, so the sequence goes on
 * over several moves.
 */
namespace Game.Battle.Foes.Moves;

/// <summary>Takes so many hits, and then strikes back.</summary>
// TODO: foes - the counter over its head
public class FoeCounterMove : FoeRelativeMove
{
    /// <summary>Hits that come faster count as one.</summary>
    private const float HitInterval = 0.15f;

    private int _currentAttackCount;
    private float attackCooldown;
    private float currentDelay;

    public new FoeCounterMoveConfig config => (FoeCounterMoveConfig)base.config;

    /// <summary>Which of its counters is next.</summary>
    public int counterIndex { get; private set; }

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        counterIndex = 0;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentAttackCount = 0;
        attackCooldown = 0;
        currentDelay = 0;
        enemy.disableHitFlyByState = true;
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.disableHitFlyByState = false;
        base.WillExit(next, disposed);
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        attackCooldown -= dt;
        currentDelay += dt;
        if (currentDelay > config.maxMoveTime)
            StrikeBack();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (attackCooldown > 0 || !parameters.normal || !parameters.normalSource)
            return;

        // Only a counted hit starts the interval: of hits at 0, 0.1 and 0.2 seconds, the first and
        // the third count.
        attackCooldown = HitInterval;
        // The list wraps around: with 3 and 5, the counters need 3, 5, 3 hits and so on. It must
        // not be empty, since a remainder by zero throws.
        if (++_currentAttackCount >= config.attackCount[counterIndex % config.attackCount.Count])
            StrikeBack();
    }

    private void StrikeBack()
    {
        _currentAttackCount = 0;
        currentDelay = 0;
        // Wraps by its own length, so this list and attackCount may differ in length.
        enemy.enterAttackState(FoeAttackType.Counter, config.counterState[counterIndex % config.counterState.Count]);
        counterIndex++;
        enemyData.addMoveCount();
    }
}
