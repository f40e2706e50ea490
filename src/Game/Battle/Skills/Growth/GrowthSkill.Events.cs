namespace Game.Battle;

/// <summary>The events that a growth skill can override.</summary>
public partial class GrowthSkill
{
    /// <summary>A weapon skill takes effect: passed on to the handler of its slot.</summary>
    public virtual void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        switch (skill.skillOrder)
        {
            case 1: skill1EffectEvent(skill, ps); break;
            case 2: skill2EffectEvent(skill, ps); break;
            case 3: skill3EffectEvent(skill, ps); break;
        }
    }

    public virtual void skill1EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skill2EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skill3EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void hiddenChangedEvent(bool hidden) => sa?.visible = visible && !hidden;

    public virtual void skillStartEvent(EquipmentSkill skill) { }

    public virtual void skillStopEvent(EquipmentSkill skill) { }

    public virtual void hurtUnitEvent(UnitHurtParameters ps) { }

    public virtual void hurtEvent(UnitHurtParameters ps) { }

    public virtual void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) { }

    public virtual void heroOnAttackEvent(Foe foe) { }

    public virtual void beforeTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void afterTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void triggerEnemyHitflyAction(ESkillEffectParameters ps) { }

    public virtual void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData) { }

    public virtual void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, int source) { }

    public virtual void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    public virtual void resetBeginEvent() { }

    public virtual void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    public virtual void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther) { }

    public virtual void hurtStartEvent(UnitHurtParameters ps) { }

    public virtual void cureSuccAction(double count, double extra) { }

    public virtual void hurtBeforeAction(UnitHurtParameters ps) { }

    public virtual void BattleObject_waveStartEvent() { }

    public virtual void BattleObject_waveStayEvent() { }

    public virtual void BattleObject_waveOverEvent() { }

    public virtual void changeToAutoAttackAction() { }

    public virtual void changeToManualAttackAction() { }

    /// <summary>Its numbers changed: by a level, a reset or a tech.</summary>
    protected virtual void ValuesChanged() { }

    private void ListenToEverything()
    {
        Scope.Listen(hero, it =>
        {
            it.hiddenChangedEvent += hiddenChangedEvent;
            it.eSkillStartEvent += skillStartEvent;
            it.eSkillEffectEvent += skillEffectEvent;
            it.eSkillStopEvent += skillStopEvent;
            it.hurtUnitEvent += hurtUnitEvent;
            it.hurtEvent += hurtEvent;
            it.triggerDodgeEvent += triggerDodgeEvent;
            it.heroOnAttackEvent += heroOnAttackEvent;
            it.beforeTriggerCriticalAction += beforeTriggerCriticalAction;
            it.afterTriggerCriticalAction += afterTriggerCriticalAction;
            it.calExtraDamageRateByHurtParametersAction += calExtraDamageRateByHurtParametersAction;
            it.calRealChangeFinshByHurtParametersAction += calRealChangeFinshByHurtParametersAction;
            it.triggerEnemyHitflyAction += triggerEnemyHitflyAction;
            it.triggerJQYBAction += triggerJQYBAction;
            it.addSignToUnitAction += triggerAddSignToUnitAction;
            it.createBulletByEquipmentSkillAction += createBulletByEquipmentSkillAction;
            it.createJQYBBulletAction += createJQYBBulletAction;
            it.eSkillTriggerOverAction += eSkillTriggerOverAction;
            it.hurtStartEvent += hurtStartEvent;
        });
        Scope.Listen(mainData, it => it.resetBeginEvent += resetBeginEvent);
        Scope.Listen(hero.healthIns, it =>
        {
            it.cureSuccAction += cureSuccAction;
            it.hurtBeforeAction += hurtBeforeAction;
        });
        Scope.Listen(battleObject, it =>
        {
            it.waveStartEvent += BattleObject_waveStartEvent;
            it.waveStayEvent += BattleObject_waveStayEvent;
            it.waveOverEvent += BattleObject_waveOverEvent;
            it.changeToAutoAttackAction += changeToAutoAttackAction;
            it.changeToManualAttackAction += changeToManualAttackAction;
        });
    }
}
