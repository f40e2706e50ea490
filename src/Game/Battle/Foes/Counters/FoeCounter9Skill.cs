/*
 * Counts hits up to the trigger, then lets the target's marks glow while the charge clock runs.
 * UpdateQueue drives that clock and, when it has run out, resets the hits and adds one to
 * currentCount. Fire takes the marks off the target and gives their number to the shot.
 */
namespace Game.Battle;

/// <summary>When enough strikes have hit, the marks on the foe's target begin to glow, and then explode all at once.</summary>
public sealed class FoeCounter9Skill : FoeBaseHitVolleySkill
{
    private readonly PhaseClock charge = new();
    private bool charges;

    public FoeCounter9Config config => enemyData.foeConfig.counter9!;

    protected override float Interval => config.interval;

    private HealthUnit? Marked => enemy.hasTarget ? enemy.targetUnit : null;

    public override void stop(bool dispose)
    {
        charges = false;
        Marked?.clearSign();
        base.stop(dispose);
    }

    /// <summary>
    /// Hits during the charge don't count: each would restart the clock in OnCounted.
    /// </summary>
    protected override bool Counts(UnitHurtParameters hit) => !charges && base.Counts(hit);

    protected override void OnCounted()
    {
        charges = currentAttackCount >= config.triggerCount;
        charge.Start(config.delay);
    }

    protected override void UpdateQueue(float dt)
    {
        if (!charges)
            return;

        charges = !charge.Passed(dt);
        Marked?.updateSignRate(charge.Progress);
        if (charges)
            return;

        currentAttackCount = 0;
        currentCount++;
    }

    protected override void OpenVolley() => FoeEffects.Detonate(enemy);

    protected override void Fire(HealthUnit target)
    {
        // Read before removeSign below, so the shot carries the number of marks it used up.
        var marks = target.signObj?.count ?? 0;
        Shoot(config.bulletConfig, FoeEffects.MarkPlace(target), target, config.attackRate, shot =>
        {
            AsEffect(shot);
            shot.jqybSignCount = marks;
        });
        target.removeSign(marks);
    }
}
