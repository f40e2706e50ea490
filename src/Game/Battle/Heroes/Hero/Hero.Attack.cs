namespace Game.Battle;

/// <summary>Turns a request to attack into a strike, and raises the events of the hero's fight.</summary>
public partial class Hero
{
    private const float BackReach = 8;

    private bool isLastAttackAuto;

    /// <summary>Raised before a strike does its damage.</summary>
    public event OnHeroAttack? heroPrepareTriggerAttackEvent;

    /// <summary>Raised when a strike begins, before its animation is chosen.</summary>
    public event Action<Foe?>? atkStartEvent;

    /// <summary>Raised when a strike has begun, with its target if it has one.</summary>
    public event Action<Foe?>? atkStartSuccEvent;

    /// <summary>Raised when a strike's animation has ended.</summary>
    public event Action? atkStopEvent;

    /// <summary>Raised when a strike has hit.</summary>
    public event OnHeroAttack? heroAttackEvent;

    /// <summary>Raised once for each strike, with the first foe that it hits.</summary>
    public event Action<Foe>? heroOnAttackEvent;

    public event Action? heroBackStartEvent;

    public event Action? heroBackStopEvent;

    public event Action? killEnemyEvent;

    public event Action<Foe>? triggerStunEvent;

    /// <summary>Raised when the player touches one of the attack buttons.</summary>
    public event Action? touchAttackBtnAction;

    public event Action? touchAttackBtnEndAction;

    /// <summary>Called when the hero has thrown foes into the air.</summary>
    public Action<ESkillEffectParameters>? triggerEnemyHitflyAction { get; set; }

    public int normalAttackCount { get; set; }

    public int warningAttackCount { get; set; }

    public int killFoeCount { get; set; }

    /// <summary>Above 0, foes whom the hero throws into the air land with a crash.</summary>
    public int hitflyAnimeCount { get; set; }

    // The seconds that are left of a strike's animation, and of a step back.
    public float currentAttackDelay { get; set; }

    public float currentBackDelay { get; set; }

    /// <summary>
    /// Handles a tap on one side. The hero steps back instead of striking if the player taps behind him while there are foes only
    /// in front, or if he stands in a danger mark and there is nobody on the tapped side.
    /// </summary>
    /// <param name="direction">1 for the right side, -1 for the left.</param>
    public bool triggerAttackState(float direction, bool auto = false)
    {
        if (scaleX * direction < 0 && !auto
            && findFrontTarget(direction) != null
            && findMinimalRadianTarget(-direction, MathF.PI / 4, BackReach) == null)
        {
            stateMachine.TryEnter(State.HeroBack);
            return true;
        }

        if (battleObject.inWarningArea(this) && findFrontTarget(-direction) == null)
        {
            setDirection(-direction);
            stateMachine.TryEnter(State.HeroBack);
            return true;
        }

        return enterAttackState(direction, auto);
    }

    /// <summary>Strikes; with a weapon skill if one is charged.</summary>
    public bool enterAttackState(float direction, bool auto)
    {
        if (!stateMachine.CanEnterState(State.HeroAttack))
            return false;
        if (!isLastAttackAuto && currentState is HeroBaseAttack { canEnterNextAttack: false })
            return false;

        if (direction != 0)
            setDirection(direction);
        currentESkill = eSkills.MaxBy(static skill => skill.skillOrder);
        stateMachine.TryEnter(currentESkill != null ? State.HeroSkill : State.HeroAttack);
        isLastAttackAuto = auto;
        return true;
    }

    public void triggerChargeState(float direction) => EnterCharge("HeroCharge", direction);

    public void triggerCharge2State(float direction) => EnterCharge("HeroCharge2", direction);

    public void touchAttackBtn() => touchAttackBtnAction?.Invoke();

    public void touchAttackBtnEnd() => touchAttackBtnEndAction?.Invoke();

    public override void prepareTriggerAttack(Unit? unit, double attackRate, UnitHurtSource source, int sourceId)
    {
        base.prepareTriggerAttack(unit, attackRate, source, sourceId);
        heroPrepareTriggerAttackEvent?.Invoke(unit, attackRate, source, sourceId);
    }

    public override void triggerAttack(Unit? unit, double attackRate, UnitHurtSource source, int sourceId)
    {
        base.triggerAttack(unit, attackRate, source, sourceId);
        heroAttackEvent?.Invoke(unit, attackRate, source, sourceId);
    }

    /// <summary>Called when a strike hits its first foe.</summary>
    public void triggerOnAttack(Foe enemy)
    {
        if (ins.checkVampire())
            triggerVampireRate(heroConfig.vampire.health);
        heroOnAttackEvent?.Invoke(enemy);
        addEquipmentToggleCount();
        normalAttackCount++;
        if (battleObject.inWarningArea(this))
            warningAttackCount++;
    }

    public void triggerVampireRate(double healthRate, UnitHurtSource source = UnitHurtSource.Normal, int sourceParam = 0) =>
        triggerVampire(ins.maxHealth * healthRate, source, sourceParam);

    /// <summary>Heals the hero by his own strike.</summary>
    public void triggerVampire(double health, UnitHurtSource source = UnitHurtSource.Normal, int sourceParam = 0)
    {
        var healing = new UnitHurtParameters { sourceUnit = this, targetUnit = this, change = health };
        healing.addHurtSource(source);
        healing.sourceParam = sourceParam;
        healing.hurt();
    }

    /// <summary>Called when a foe has died.</summary>
    public void killEnemy(Foe enemy)
    {
        if (!isNormal)
            return;

        ins.killEnemy();
        killFoeCount++;
        killEnemyEvent?.Invoke();
        if (tryUseWeapon == null && ins.data.suitData?.weapon?.weapon is { } weapon)
            mainData.addWeaponExp(weapon, enemy.foeExp >= 0 ? enemy.foeExp : battleObject.stageObj.foeExp);
    }

    /// <summary>Revives the hero where he stands, without damage over time.</summary>
    public void triggerReset()
    {
        ins.revive();
        stateMachine.TryEnter(State.HeroAwake);
        clearDot();
    }

    /// <summary>Starts the skill with which a stage leaves signs on the hero while he fights.</summary>
    public void triggeStageSignSkill() => triggerSkillInterval(nameof(HeroStageSignSkill), Core.Tag.StageSkill);

    public void removeStageSkill() => removeSkillByTag(Core.Tag.StageSkill);

    public void triggerAtkStart(Foe? target) => atkStartEvent?.Invoke(target);

    public void triggerAtkStartSucc(Foe? target) => atkStartSuccEvent?.Invoke(target);

    public void triggerAtkStop() => atkStopEvent?.Invoke();

    public void triggerBackStart() => heroBackStartEvent?.Invoke();

    public void triggerBackStop() => heroBackStopEvent?.Invoke();

    public void enterChangeBgState() => stateMachine.TryEnter(State.HeroChangeBg);

    public void enterChangeBg2State() => stateMachine.TryEnter(State.HeroChangeBg2);

    public void enterBreakthroughState() => stateMachine.TryEnter(State.HeroBreakthrough);

    public void enterResetState() => stateMachine.TryEnter(State.HeroReset);

    /// <summary>Enters the state of death, whatever the current state is.</summary>
    public void enterDeathState() => stateMachine.Enter(State.HeroDeath);

    public void enterShowState() => stateMachine.TryEnter(State.HeroShow);

    public bool enterStunState(float time)
    {
        if (!active || isHidden)
            return false;

        var clock = skillManager.getSkillByTag("Stun") as HeroStunSkill;
        if (clock is { ingoreStun: true } || !stateMachine.TryEnter(State.HeroStun))
            return false;

        stunTime = time;
        clock?.stunPrepare(time);
        return true;
    }

    private void EnterCharge(string state, float direction)
    {
        if (stateMachine.GetState<State>(state) == null || !stateMachine.CanEnterState(state))
            return;

        setDirection(direction);
        stateMachine.TryEnter(state);
    }
}
