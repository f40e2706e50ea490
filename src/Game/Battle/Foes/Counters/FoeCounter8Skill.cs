/*
 * While the skill is armed, UpdateQueue puts marks on the current target at a fixed interval, up
 * to a limit. OnCounted turns them into pending shots once enough hits have come in the attack
 * state, by moving their number to currentCount. Each state change allows one more such
 * conversion.
 */
namespace Game.Battle;

/// <summary>
/// Marks gather on the foe's target. When enough strikes have hit, the marks explode one by one; at most once in an attack.
/// </summary>
public sealed class FoeCounter8Skill : FoeBaseHitVolleySkill
{
    private readonly PhaseClock signTimer = new();
    private bool converted;

    public FoeCounter8Config config => enemyData.foeConfig.counter8!;

    protected override float Interval => config.interval;

    protected override void OnArmed() => signTimer.Start(config.signInterval);

    protected override void OnStateChanged() => converted = false;

    protected override void UpdateQueue(float dt)
    {
        if (!Armed || !signTimer.Passed(dt))
            return;

        signTimer.Start(config.signInterval);
        if (enemy.targetUnit is { active: true, signObj.count: var marks } target && marks < config.signCount)
            target.addSign(config.signCount - marks);
    }

    protected override bool Counts(UnitHurtParameters hit) => Role == State.Attack;

    protected override void OnCounted()
    {
        if (currentAttackCount < config.triggerCount || converted)
            return;

        // Set before the target is checked, so a target without marks, or no target at all, still
        // uses up the one conversion until the next state change.
        converted = true;
        currentAttackCount = 0;
        if (enemy.targetUnit is not { signObj.count: > 0 and var marks } target)
            return;

        currentCount += marks;
        target.removeSign(marks);
    }

    protected override void OpenVolley() => FoeEffects.Detonate(enemy);

    protected override void Fire(HealthUnit target) =>
        Shoot(config.bulletConfig, FoeEffects.MarkPlace(target), target, config.attackRate, AsEffect);
}
