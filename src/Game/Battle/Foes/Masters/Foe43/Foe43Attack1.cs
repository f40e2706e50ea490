/*
 * Counts the hits that the foe takes while he is on guard, and starts a summoning attack for each
 * one from the trigger count on. He is on guard while status is None: a hit or the time limit ends
 * that, and after the attacks TakeGuard either goes back to it or ends the whole state. DidEnter
 * resets both counters and subscribes to the hit event, and WillExit has to unsubscribe again.
 */
namespace Game.Battle;

/// <summary>The pedant stands still for a while. If he is hit often enough meanwhile, he summons his pupils.</summary>
public sealed class Foe43Attack1 : FoeAttack
{
    private int _curHitCount;
    private float _curSkillDelay;

    public new Foe43Attack1Config config => (Foe43Attack1Config)base.config;

    public override bool IsHarmful => false;

    public bool canOver => _curHitCount >= config.hurt.overCount || _curSkillDelay >= config.hurt.time;

    private bool IsOnGuard => status == FoeAttackStatus.None;

    public override void DidEnter(State? previous)
    {
        (_curHitCount, _curSkillDelay) = (0, 0);
        base.DidEnter(previous);
        enemy.unitOnAttackedEvent += unitOnAttackedEvent;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        _curSkillDelay += dt;
        // Time also runs on during an attack, but the limit doesn't cut that short; TakeGuard ends
        // the state afterwards through canOver.
        if (IsOnGuard && _curSkillDelay >= config.hurt.time)
            status = FoeAttackStatus.Over;
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.unitOnAttackedEvent -= unitOnAttackedEvent;
        base.WillExit(next, disposed);
    }

    public override void prepare() => TakeGuard();

    public override void runStayOverAction()
    {
        if (attackCountOver)
            TakeGuard();
        else
            status = FoeAttackStatus.Prepare;
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        if (config.summon != null)
            enemy.addSummonObject(config.summon, attackTarget);
    }

    private void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        // With triggerCount 3 and overCount 5, hits one and two are only counted, while the third,
        // fourth and fifth each start an attack. Hits during an attack don't count.
        if (IsOnGuard && _curHitCount < config.hurt.overCount && ++_curHitCount >= config.hurt.triggerCount)
            status = FoeAttackStatus.Prepare;
    }

    private void TakeGuard()
    {
        enemy.timeScaleRate = 1;
        if (canOver)
        {
            status = FoeAttackStatus.Over;
            return;
        }

        LeavePhase();
        enemy.removeLinearVelocity();
        enemy.playHoldAnime();
        enemy.resetDirection();
    }
}
