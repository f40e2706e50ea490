namespace Game.Battle;

/// <summary>Shots from the foe's feet after so many of its strikes have hit. Together they do the damage of one.</summary>
public sealed class FoeCounter7Skill : FoeBaseHitVolleySkill
{
    public FoeCounter7Config config => enemyData.foeConfig.counter7!;

    protected override float Interval => config.interval;

    protected override void OnCounted()
    {
        if (currentAttackCount < config.triggerCount)
            return;

        currentAttackCount = 0;
        currentCount += config.count;
    }

    protected override void Fire(HealthUnit target) =>
        Shoot(config.bulletConfig.getRandomOne(), enemy.footCenter, target, config.attackRate / config.count, AsEffect);
}
