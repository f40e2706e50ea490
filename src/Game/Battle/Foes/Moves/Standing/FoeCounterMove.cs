/*
 * Counts normal hits and calls StrikeBack when the current entry of attackCount is reached, or
 * when maxMoveTime runs out first. The same counterIndex selects the hits needed, the icon and the
 * attack state. It isn't reset on entry, so a later stay goes on with the next entry. The optional
 * bar is kept between stays and released in Dispose.
 */
namespace Game.Battle;

/// <summary>The foe takes a number of hits, and then strikes back.</summary>
public class FoeCounterMove : FoeRelativeMove
{
    /// <summary>Seconds within which several hits count as one.</summary>
    private const float HitInterval = 0.15f;

    private int _currentAttackCount;
    private float attackCooldown;
    private float currentDelay;
    private FoeCounterBar? bar;

    public new FoeCounterMoveConfig config => (FoeCounterMoveConfig)base.config;

    /// <summary>Index of the next counterattack.</summary>
    public int counterIndex { get; private set; }

    private int HitsNeeded => config.attackCount.Cycled(counterIndex);

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _currentAttackCount = 0;
        attackCooldown = 0;
        currentDelay = 0;
        // Holds only during this state; WillExit must lift it again.
        enemy.disableHitFlyByState = true;
        if (config.displayUI)
            bar ??= new FoeCounterBar(enemy);
        bar?.Show(0, HitsNeeded);
        bar?.ShowIcon(config.icon.Cycled(counterIndex));
    }

    public override void Dispose()
    {
        bar?.Release();
        bar = null;
        base.Dispose();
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
        // Time counts from entry or the last strike, and hits don't prolong it.
        if (currentDelay > config.maxMoveTime)
            StrikeBack();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (attackCooldown > 0 || !parameters.IsNormalAttack)
            return;

        // Ignored hits don't renew the interval: of hits at 0, 0.1 and 0.2 seconds, the first and
        // third count.
        attackCooldown = HitInterval;
        _currentAttackCount++;
        bar?.Show(_currentAttackCount, HitsNeeded);
        if (_currentAttackCount >= HitsNeeded)
            StrikeBack();
    }

    private void StrikeBack()
    {
        _currentAttackCount = 0;
        currentDelay = 0;
        bar?.FadeOut();
        // Must come before the increment, so that the attack belongs to the same entry as the hits
        // just counted.
        enemy.enterAttackState(FoeAttackType.Counter, config.counterState.Cycled(counterIndex, Attack));
        counterIndex++;
        enemyData.addMoveCount();
    }
}
