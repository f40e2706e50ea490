namespace Game.Battle;

/// <summary>What abilities and caps have in common: they last while the item is worn, and override the events that they want to hear.</summary>
public abstract class EquipmentPassiveSkill : EquipmentBaseSkill
{
    /// <summary>The least seconds between two displays of its name.</summary>
    protected float _effectDelay { get; set; } = 1;

    /// <summary>Seconds since the last display.</summary>
    protected float _curEffectDelay { get; set; } = 1;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(mainData, it => it.resetBeginEvent += resetBeginEvent);
        Scope.Listen(hero.healthIns, it =>
        {
            it.cureSuccAction += cureSuccAction;
            it.hurtBeforeAction += hurtBeforeAction;
        });
        Scope.Listen(hero, it =>
        {
            it.eSkillStartEvent += skillStartEvent;
            it.eSkillEffectEvent += skillEffectEvent;
            it.eSkillStopEvent += skillStopEvent;
            it.hurtUnitEvent += hurtUnitEvent;
            it.hurtEvent += hurtEvent;
            it.triggerDodgeEvent += triggerDodgeEvent;
            it.heroOnAttackEvent += heroOnAttackEvent;
            it.beforeTriggerCriticalAction += beforeTriggerCriticalAction;
            it.afterTriggerCriticalAction += afterTriggerCriticalAction;
            it.triggerEnemyHitflyAction += triggerEnemyHitflyAction;
            it.createJQYBBulletAction += createJQYBBulletAction;
            it.triggerJQYBAction += triggerJQYBAction;
            it.createBulletByEquipmentSkillAction += createBulletByEquipmentSkillAction;
            it.calRealChangeFinshByHurtParametersAction += calRealChangeFinshByHurtParametersAction;
            it.calExtraDamageRateByHurtParametersAction += calExtraDamageRateByHurtParametersAction;
            it.hurtFinalStopEvent += hurtFinalStopEvent;
        });
    }

    public override void update(float dt)
    {
        base.update(dt);
        _curEffectDelay += dt;
    }

    public override void addUnitHurtType(IHurtParameters parameters) => parameters.addHurtType(UnitHurtType.Skill);

    /// <summary>Shows its name over the hero, unless it did so a moment ago.</summary>
    public virtual void triggerEffectDisplay()
    {
        if (_curEffectDelay < _effectDelay)
            return;

        _curEffectDelay = 0;
        ShowName();
    }

    public virtual void resetBeginEvent() { }

    public virtual void cureSuccAction(double count, double extra) { }

    public virtual void hurtBeforeAction(UnitHurtParameters ps) { }

    public virtual void skillStartEvent(EquipmentSkill skill) { }

    public virtual void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skillStopEvent(EquipmentSkill skill) { }

    public virtual void hurtUnitEvent(UnitHurtParameters ps) { }

    public virtual void hurtEvent(UnitHurtParameters ps) { }

    public virtual void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) { }

    public virtual void heroOnAttackEvent(Foe foe) { }

    public virtual void beforeTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void afterTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void triggerEnemyHitflyAction(ESkillEffectParameters ps) { }

    public virtual void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    public virtual void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData) { }

    public virtual void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    public virtual void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void hurtFinalStopEvent(UnitHurtParameters ps) { }

    protected abstract void ShowName();
}
