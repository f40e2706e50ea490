namespace Game.Battle;

/// <summary>Says when a living foe splits, and when its parts come together again.</summary>
public sealed class FoeSplitSkill : FoeBaseWatchSkill
{
    private int currentAttackCount;
    private int currentCount;
    private readonly PhaseClock timer = new();

    public FoeSplitConfig splitConfig { get; private set; } = null!;

    /// <summary>Set once the foe's entrance is over.</summary>
    public FoeSplitObject? splitObj { get; private set; }

    /// <summary>What starts the next split, one of <see cref="FoeSplitTriggerType"/>; null once all splits are done.</summary>
    private string? Trigger => splitObj is { over: false } && enemy.active ? splitConfig.trigger.type : null;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        splitConfig = enemyData.foeConfig.split!;
        Scope.Listen(enemy, it => it.attackSequenceNeedSplitEvent += OnNeedSplit);
    }

    public override void stop(bool dispose)
    {
        splitObj = null;
        base.stop(dispose);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (Trigger == FoeSplitTriggerType.time && splitConfig.time > 0 && timer.Passed(dt))
            Change();
    }

    protected override void OnArmed()
    {
        splitObj = enemy.splitObj!;
        Scope.Listen(splitObj.hurtObj, it => it.addHurtCountEvent += OnFamilyHurt);
        CountAnew();
        OnFamilyHurt();
    }

    protected override void OnAttacked(UnitHurtParameters hit)
    {
        var hurry = splitConfig.trigger.hurt;
        if (Trigger == FoeSplitTriggerType.hurtCount && hit.IsNormalAttack)
        {
            splitObj!.hurtObj.addHurtCount();
        }
        else if (Trigger == FoeSplitTriggerType.time && ++currentCount >= hurry.count)
        {
            currentCount = 0;
            timer.Passed(hurry.time);
        }
    }

    protected override void OnRested()
    {
        if (Trigger == FoeSplitTriggerType.attackCount && ++currentAttackCount >= splitObj!.triggerCount)
            Change();
    }

    private void OnFamilyHurt()
    {
        if (Trigger == FoeSplitTriggerType.hurtCount && splitObj!.triggerHurt)
            Change();
    }

    private void OnNeedSplit()
    {
        if (Trigger == FoeSplitTriggerType.attackSequence)
            Change();
    }

    /// <summary>Lets the foe split, or its parts join. An attack is finished first.</summary>
    private void Change()
    {
        CountAnew();
        var splits = splitObj!.nextFoeId != 0;
        if (Role == State.Combine || splits && Role == State.Split)
            return; // it is splitting or joining already, or its parts are fighting

        enemyData.nextStateType = splits ? enemyData.splitStateType : enemyData.combineStateType;
        if (Role != State.Attack)
            _ = splits ? enemy.enterSplitState() : enemy.enterCombineState();
    }

    private void CountAnew()
    {
        currentAttackCount = currentCount = 0;
        timer.Start(splitConfig.time);
    }
}
