/*
 * Counts normal attacks that the foe takes and turns every full count into queued shots, which the
 * base class fires at intervals. The count is kept between attacks, so hits from several listed
 * attacks add up. Unless ignoreUI is set, a bar mirrors the count from start to stop.
 */
namespace Game.Battle;

/// <summary>Shots at the target's feet after so many hits, counted always or only during some attacks.</summary>
public sealed class FoeCounter3Skill : FoeBaseVolleySkill
{
    private FoeCounterBar? bar;
    private int currentAttackCount;

    public FoeCounter3Config config => enemyData.foeConfig.counter3!;

    protected override float Interval => config.interval;

    private bool Counts => Armed && (config.type == FoeCounter3Type.active
        || config.type == FoeCounter3Type.attack && Role == State.Attack && config.keys.Contains(enemyData.atkSkillObj.nextKey));

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentAttackCount = 0;
        bar = config.ignoreUI ? null : new FoeCounterBar(enemy);
        bar?.Show(0, config.triggerCount);
    }

    public override void stop(bool dispose)
    {
        bar?.Release();
        bar = null;
        base.stop(dispose);
    }

    protected override void OnAttacked(UnitHurtParameters hit)
    {
        if (!Counts || !hit.IsNormalAttack)
            return;

        // With a triggerCount of 3, the third hit is due. The bar is updated before the reset, so
        // it gets 3 of 3.
        var due = ++currentAttackCount >= config.triggerCount;
        bar?.Show(currentAttackCount, config.triggerCount, due);
        if (!due)
            return;

        currentAttackCount = 0;
        // Added rather than set, so shots still waiting aren't lost.
        currentCount += config.count;
    }

    protected override void Fire(HealthUnit target) =>
        Shoot(config.bulletConfig.getRandomOne(), target.footCenter, target, config.attackRate, shot => shot.signCount = config.signCount);
}
