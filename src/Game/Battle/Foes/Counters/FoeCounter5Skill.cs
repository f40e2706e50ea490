/*
 * Counts normal attacks taken in the Dull state and queues a volley for the base class at each
 * full count.
 */
namespace Game.Battle;

/// <summary>Shots at the target's feet after so many hits during the foe's pauses.</summary>
public sealed class FoeCounter5Skill : FoeBaseVolleySkill
{
    private int currentAttackCount;

    public FoeCounter5Config config => enemyData.foeConfig.counter5!;

    protected override float Interval => config.interval;

    protected override void OnArmed() => currentAttackCount = 0;

    protected override void OnAttacked(UnitHurtParameters hit)
    {
        // The count rises only after both other tests pass, so other hits neither add to it nor
        // clear it.
        if (Role != State.Dull || !hit.IsNormalAttack || ++currentAttackCount < config.triggerCount)
            return;

        currentAttackCount = 0;
        currentCount += config.count;
    }

    protected override void Fire(HealthUnit target) => Shoot(config.bulletConfig, target.footCenter, target);
}
