namespace Game.Battle;

/// <summary>The pause after an attack: the time for the hero to strike back.</summary>
public abstract class FoeBaseDull : FoeBaseSpacing
{
    private int _attackCount;

    /// <summary>Null when the attack itself says how long the pause is.</summary>
    public FoeDullConfig? config { get; private set; }

    /// <summary>Seconds.</summary>
    public virtual float dullTime { get; set; }

    /// <summary>The pause was interrupted, and goes on afterwards.</summary>
    public bool exitWhenStay { get; protected set; }

    public override string sourceStateType => Dull;

    public override string _nextStateType => enemyData.moveStateType;

    protected override float FixedRange => enemyData.atkSkillObj.dullRange;

    public override bool IsValidNextState(State? next) => next != null && next.stateType != enemyData.dullStateType;

    public override void loadConfig()
    {
        var attack = enemyData.atkSkillObj;
        config = attack.dullConfig;
        changeRangeAction(enemyData.foeConfig.range, enemy.changeRangeCount);
        dullTime = config == null
            ? attack.attackConfig?.dullTime ?? 0
            : config.dullTime[Math.Max(0, enemyData.moveCount - 1) % config.dullTime.Count];
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _attackCount = 0;
        canConvert = false;
        exitWhenStay = false;
        if (config is { ignoreHitfly: true })
            enemy.disableHitFlyByState = true;
        enemy.unitOnAttackedEvent += unitOnAttackedEvent;
    }

    public override void stateOver()
    {
        canConvert = true; // the next line may bring it to its next stage
        if (enemyData.atkSkillObj.attackConfig is { disableDullEvent: false })
            enemy.triggerDullStateOver();
        base.stateOver();
    }

    public override void WillExit(State? next, bool disposed)
    {
        enemy.unitOnAttackedEvent -= unitOnAttackedEvent;
        if (!disposed)
            enemy.removeLinearVelocity();
        else if (config is { ignoreHitfly: true })
            enemy.disableHitFlyByState = false; // otherwise it lasts into the next state, which ends it when it has wound up or struck

        base.WillExit(next, disposed);
    }

    public virtual void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        _attackCount++;
        triggerInvincible();
    }

    /// <summary>Makes the foe invincible for a while after a number of hits.</summary>
    public void triggerInvincible()
    {
        if (enemy.invincible || config?.invincible is not { trigger: { } trigger } invincible || _attackCount < trigger.attackCount)
            return;

        _attackCount = 0;
        triggerInvincible(invincible);
    }

    /// <summary>
    /// Shows the foe again at the end of a pause that may end out of sight. Moves with <c>TakesOverHidden</c> go on with a hidden
    /// foe instead.
    /// </summary>
    protected void ShowUnlessTakenOver(State? next, bool disposed)
    {
        if (!disposed && next is not Battle.FoeBaseMove { TakesOverHidden: true })
            HideByState(false);
    }
}
