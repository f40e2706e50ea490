namespace Game.Battle;

/// <summary>Says when a foe goes over to its next stage: by its health, by time, by the hits that it took, or by its attacks.</summary>
public sealed class FoeConvertSkill : FoeBaseWatchSkill
{
    private float currentDelay;
    private int currentAttackCount;
    private int currentHurtCount;
    private bool isDue;

    /// <summary>What ends the current stage; null when nothing does.</summary>
    public FoeConvertConditionConfig? conditionConfig { get; private set; }

    private FoeConvertConfig Config => enemyData.foeConfig.convert!;

    private bool Waits => Armed && !isDue;

    private bool GoesBack => enemyData.followupStage && enemyData.nextStage < enemyData.stage;

    private bool BreaksOff => Role == State.Move || Config.atOnce && Role is State.Attack or State.Dull;

    private bool MayChange => enemy.canConvertObj || BreaksOff;

    private string ChangeType => GoesBack ? enemyData.retransformStateType : enemyData.transformStateType;

    /// <summary>The foe is changing its stage, or will do so as soon as it can.</summary>
    private bool IsOnItsWay => enemyData.nextStateType == ChangeType
        || enemy.stateMachine.nextState?.stateType == ChangeType || enemy.currentState?.stateType == ChangeType;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(enemyData, it =>
        {
            it.increaseStageEvent += reloadStage;
            it.decreaseStageEvent += reloadStage;
        });
        reloadStage(enemyData.stage);
    }

    public void reloadStage(int stage)
    {
        conditionConfig = Config.objs.GetValueOrDefault(stage);
        currentDelay = currentAttackCount = currentHurtCount = 0;
        isDue = false;
    }

    public override void update(float dt)
    {
        base.update(dt);
        Check(dt);
        GoOn();
    }

    protected override void OnAttacked(UnitHurtParameters hit)
    {
        if (Waits)
            currentHurtCount++;
    }

    protected override void OnRested()
    {
        if (!Waits)
            return;

        currentAttackCount++;
        Check(0);
        GoOn();
    }

    private void Check(float dt)
    {
        if (!Waits || !enemy.active || conditionConfig is not { } condition
            || !enemyData.followupStage && enemyData.stage >= enemyData.foeConfig.maxStage
            || (StageByHealth(condition) ?? StageByCourse(condition, dt)) is not { } next)
            return;

        enemyData.updateNextStage(next);
        if (!MayChange)
            return;

        isDue = true;
        if (enemyData.followupStage)
            enemyData.followupStageIndex++;
    }

    /// <summary>Asks in each frame until the foe is on its way: a blow, or an attack that began in the same frame, may come before it.</summary>
    private void GoOn()
    {
        if (!isDue || !enemy.active || !MayChange || IsOnItsWay)
            return;

        if (!BreaksOff || !(GoesBack ? enemy.tryEnterRetransformState() : enemy.tryEnterTransformState()))
            enemyData.nextStateType = ChangeType;
    }

    /// <summary>A great loss of health skips stages.</summary>
    private int? StageByHealth(FoeConvertConditionConfig condition)
    {
        var left = enemyData.currentHealth / enemyData.maxHealth;
        if (!condition.containHealth || left > condition.health)
            return null;

        var last = condition.id;
        foreach (var later in Config.objs.Values)
        {
            if (later.containHealth && left <= later.health)
                last = Math.Max(last, later.id);
        }

        return last + 1;
    }

    private int? StageByCourse(FoeConvertConditionConfig condition, float dt)
    {
        if (condition.containTime)
            enemyData.triggerUpdateStage(currentDelay += dt, condition.time);

        var over = condition.containTime && currentDelay >= condition.time
            || condition.containHurtCount && currentHurtCount >= condition.hurtCount
            || condition.containAttackCount && currentAttackCount >= condition.attackCount;
        return over ? Config.followup.Cycled(enemyData.followupStageIndex, condition.id + 1) : null;
    }
}
