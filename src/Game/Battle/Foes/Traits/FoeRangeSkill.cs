/*
 * Raises the foe's changeRangeCount by one step whenever the configured interval has passed.
 * OnArmed starts the timer, and update restarts it before each step, so the steps repeat while the
 * skill is armed.
 */
namespace Game.Battle;

/// <summary>The longer the fight takes, the nearer the foe comes.</summary>
public sealed class FoeRangeSkill : FoeBaseWatchSkill
{
    private readonly PhaseClock timer = new();

    public FoeRangeConfig rangeConfig => enemyData.foeConfig.range!;

    public override void update(float dt)
    {
        base.update(dt);
        if (!Armed || !timer.Passed(dt))
            return;

        timer.Start(rangeConfig.interval);
        enemy.triggerChangeRange(enemy.changeRangeCount + 1);
    }

    protected override void OnArmed() => timer.Start(rangeConfig.interval);
}
