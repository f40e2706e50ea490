/*
 * Switches the signs of rage on and off as the foe's stage changes. startWithUnit reads the config
 * and subscribes reloadStage to the next-stage event, and reloadStage compares the new stage with
 * the thresholds, so going back to an earlier stage also ends the rage.
 */
namespace Game.Battle;

/// <summary>From a certain stage on the foe rages: its health bar shows that, a boss burns, and it may summon others.</summary>
public sealed class FoeRage2Skill : FoeBaseSkill
{
    public FoeRageConfig rage { get; private set; } = null!;

    /// <summary>The latest summon.</summary>
    public FoeSummonObject? summonObject { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        rage = enemyData.foeConfig.rage!;
        Scope.Listen(enemyData, it =>
        {
            it.updateNextStageEvent += reloadStage;
            it.updateStageEvent += it.triggerRageUpdate;
        });
    }

    public override void stop(bool dispose)
    {
        summonObject = null;
        base.stop(dispose);
    }

    public void reloadStage(int stage)
    {
        var rages = stage >= rage.startStage;
        if (enemy.showObj?.node is EducationUI.EnemyHealthNode bar)
            bar.isAngry.SelectedIndex = rages ? 1 : 0;
        if (rages)
            enemyData.triggerRageStart();
        else
            enemyData.triggerRageStop();
        if (rages && enemy.isBoss)
            enemy.triggerRageSkill();

        // The summon has its own threshold: with startStage 2 and summonStage 3, stage 2 rages
        // without it. Below the threshold the reference is dropped.
        if (rage.summon is { } summon)
            summonObject = stage >= rage.summonStage ? enemy.addSummonObject(summon, enemy.targetUnit) : null;
    }
}
