namespace Game.Battle;

/// <summary>How a wish to strike becomes a strike, and what others hear of his fighting.</summary>
public partial class Hero
{
    private const float BackReach = 8;

    private bool isLastAttackAuto;

    /// <summary>He is about to strike.</summary>
    public event OnHeroAttack? heroPrepareTriggerAttackEvent;

    /// <summary>He is about to strike; the animation is not chosen yet.</summary>
    public event Action<Foe?>? atkStartEvent;

    /// <summary>He strikes now, at somebody or at nobody.</summary>
    public event Action<Foe?>? atkStartSuccEvent;

    /// <summary>His strike has run to its end.</summary>
    public event Action? atkStopEvent;

    /// <summary>His strike has landed.</summary>
    public event OnHeroAttack? heroAttackEvent;

    /// <summary>Gets whom he struck, once for each strike.</summary>
    public event Action<Foe>? heroOnAttackEvent;

    public event Action? heroBackStartEvent;

    public event Action? heroBackStopEvent;

    public event Action? killEnemyEvent;

    public event Action<Foe>? triggerStunEvent;

    /// <summary>The player put his finger on one of the attack buttons.</summary>
    public event Action? touchAttackBtnAction;

    public event Action? touchAttackBtnEndAction;

    /// <summary>He threw foes into the air.</summary>
    public Action<ESkillEffectParameters>? triggerEnemyHitflyAction { get; set; }

    public int normalAttackCount { get; set; }

    public int warningAttackCount { get; set; }

    public int killFoeCount { get; set; }

    /// <summary>Foes that he throws into the air land with a crash.</summary>
    public int hitflyAnimeCount { get; set; }

    // What is left of the animation of his strike, and of his step back.
    public float currentAttackDelay { get; set; }

    public float currentBackDelay { get; set; }

    /// <summary>
    /// The player tapped on one side. With a foe before him and none behind, or where it is about to hurt, the tap means: step back.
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

    /// <summary>Strikes, with a skill of his weapon if one is ready.</summary>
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

    public override void prepareTriggerAttack(Unit? unit, double attackRate, int source, int sourceId)
    {
        base.prepareTriggerAttack(unit, attackRate, source, sourceId);
        heroPrepareTriggerAttackEvent?.Invoke(unit, attackRate, source, sourceId);
    }

    public override void triggerAttack(Unit? unit, double attackRate, int source, int sourceId)
    {
        base.triggerAttack(unit, attackRate, source, sourceId);
        heroAttackEvent?.Invoke(unit, attackRate, source, sourceId);
    }

    /// <summary>A strike has found its first foe.</summary>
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

    public void triggerVampireRate(double healthRate, int source = 0, int sourceParam = 0) =>
        triggerVampire(ins.maxHealth * healthRate, source, sourceParam);

    /// <summary>Heals him through his own strike.</summary>
    public void triggerVampire(double health, int source = 0, int sourceParam = 0)
    {
        var healing = new UnitHurtParameters { sourceUnit = this, targetUnit = this, change = health };
        healing.addHurtSource(source);
        healing.sourceParam = sourceParam;
        healing.hurt();
    }

    /// <summary>A foe died.</summary>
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

    public void triggerStun(Foe enemy) => triggerStunEvent?.Invoke(enemy);

    /// <summary>Stands there as if nothing had happened.</summary>
    public void triggerReset()
    {
        ins.revive();
        stateMachine.TryEnter(State.HeroAwake);
        clearDot();
    }

    /// <summary>The stage marks him as he fights.</summary>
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

    /// <summary>Nothing that he does can keep him from it.</summary>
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
