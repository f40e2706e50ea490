/*
 * Sends the foe into its leave state once a time or attack limit is reached. update feeds time
 * into Check and OnRested feeds attacks, both counting only while Armed. The leaves flag makes the
 * decision final until the next startWithUnit.
 */
namespace Game.Battle;

/// <summary>The foe goes away after some time, or after so many attacks.</summary>
public sealed class FoeLeaveSkill : FoeBaseWatchSkill
{
    private float currentDelay;
    private int currentAttackCount;
    private bool leaves;

    public FoeLeaveConfig leaveConfig => enemyData.leaveConfig!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentDelay = currentAttackCount = 0;
        leaves = false;
    }

    public override void update(float dt)
    {
        base.update(dt);
        Check(dt);
    }

    protected override void OnRested()
    {
        currentAttackCount++;
        Check(0);
    }

    private void Check(float dt)
    {
        if (!Armed || leaves)
            return;

        currentDelay += dt;
        // A limit of 0 or less is off. A state that is already waiting isn't overwritten; the test
        // is made again on later calls.
        leaves = string.IsNullOrEmpty(enemyData.nextStateType)
            && (leaveConfig.time > 0 && currentDelay >= leaveConfig.time
                || leaveConfig.attackCount > 0 && currentAttackCount >= leaveConfig.attackCount);
        if (!leaves)
            return;

        enemyData.nextStateType = enemyData.leaveStateType;
        // During an attack only nextStateType is set, so the attack isn't cut short here.
        if (enemy.active && Role != State.Attack)
            enemy.tryEnterLeaveState();
    }
}
