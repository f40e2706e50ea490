namespace Game.Battle;

/// <summary>Events that a growth skill can override in addition to those of all skills of the hero.</summary>
public partial class GrowthSkill
{
    /// <summary>Passes the effect of a weapon skill on to the handler for its slot.</summary>
    public override void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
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

    public virtual void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, int source) { }

    public virtual void eSkillTriggerOverAction(EquipmentSkill skill, bool triggerByOther) { }

    public virtual void hurtStartEvent(UnitHurtParameters ps) { }

    public virtual void BattleObject_waveStartEvent() { }

    public virtual void BattleObject_waveStayEvent() { }

    public virtual void BattleObject_waveOverEvent() { }

    public virtual void changeToAutoAttackAction() { }

    public virtual void changeToManualAttackAction() { }

    /// <summary>Called when the skill's numbers have changed: by a level, a reset or a tech.</summary>
    protected virtual void ValuesChanged() { }

    private void ListenToEverything()
    {
        ListenToHero();
        Scope.Listen(hero, it =>
        {
            it.hiddenChangedEvent += hiddenChangedEvent;
            it.addSignToUnitAction += triggerAddSignToUnitAction;
            it.eSkillTriggerOverAction += eSkillTriggerOverAction;
            it.hurtStartEvent += hurtStartEvent;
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
