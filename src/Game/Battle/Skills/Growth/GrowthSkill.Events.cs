namespace Game.Battle;

/// <summary>Events that a growth skill can override in addition to those of all skills of the hero.</summary>
public partial class GrowthSkill
{
    public virtual void hiddenChangedEvent(bool hidden) => sa?.visible = visible && !hidden;

    public virtual void triggerAddSignToUnitAction(HealthUnit unit, int baseCount, int count, SignSource source) { }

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
