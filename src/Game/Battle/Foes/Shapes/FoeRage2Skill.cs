namespace Game.Battle;

/// <summary>From one of its stages on a foe rages: its health shows that, and it may call for company.</summary>
public sealed class FoeRage2Skill : FoeBaseSkill
{
    public FoeRageConfig rage { get; private set; } = null!;

    /// <summary>Its last call.</summary>
    public FoeSummonObject? summonObject { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        rage = enemyData.foeConfig.rage!;
        enemyData.updateNextStageEvent += reloadStage;
        enemyData.updateStageEvent += enemyData.triggerRageUpdate;
    }

    public override void stop(bool dispose)
    {
        enemyData.updateNextStageEvent -= reloadStage;
        enemyData.updateStageEvent -= enemyData.triggerRageUpdate;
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

        if (rage.summon is { } summon)
            summonObject = stage >= rage.summonStage ? enemy.addSummonObject(summon, enemy.targetUnit) : null;
    }
}
