/*
 * Gives skills an empty handler for each of the hero's events, and one method that subscribes them
 * together. The events come from mainData, the hero's health and the hero himself. An override is
 * called only if the skill has called ListenToHero, or subscribes it on its own. Effects of weapon
 * skills take one more step: skillEffectEvent passes them on by slot.
 */
namespace Game.Battle;

/// <summary>The hero's events. A skill that calls <see cref="ListenToHero"/> overrides those that it needs.</summary>
public abstract partial class HeroBaseSkill
{
    public virtual void resetBeginEvent() { }

    public virtual void cureSuccAction(double count, double extra) { }

    /// <summary>
    /// The same hit goes to the other subscribers too. WaveShield lowers its realChange in this
    /// event, so the amount seen here depends on who subscribed first.
    /// </summary>
    public virtual void hurtBeforeAction(UnitHurtParameters ps) { }

    public virtual void skillStartEvent(EquipmentSkill skill) { }

    /// <summary>Passes the effect of a weapon skill on to the handler for its slot.</summary>
    public virtual void skillEffectEvent(EquipmentSkill skill, ESkillEffectParameters ps)
    {
        // A skillOrder of 2 goes to skill2EffectEvent; an order outside 1 to 3 reaches no handler.
        // An override that leaves out the base call cuts off the three slot handlers.
        switch (skill.skillOrder)
        {
            case 1: skill1EffectEvent(skill, ps); break;
            case 2: skill2EffectEvent(skill, ps); break;
            case 3: skill3EffectEvent(skill, ps); break;
        }
    }

    /// <summary>
    /// ListenToHero does not subscribe the slot handlers: they are reached through
    /// skillEffectEvent.
    /// </summary>
    public virtual void skill1EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skill2EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skill3EffectEvent(EquipmentSkill skill, ESkillEffectParameters ps) { }

    public virtual void skillStopEvent(EquipmentSkill skill) { }

    public virtual void hurtUnitEvent(UnitHurtParameters ps) { }

    public virtual void hurtEvent(UnitHurtParameters ps) { }

    public virtual void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData) { }

    public virtual void heroOnAttackEvent(Foe foe) { }

    public virtual void beforeTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void afterTriggerCriticalAction(UnitHurtParameters ps) { }

    public virtual void triggerEnemyHitflyAction(ESkillEffectParameters ps) { }

    public virtual void createJQYBBulletAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    /// <summary>
    /// Unlike in the other handlers, skill can be null here, so an override has to check it.
    /// </summary>
    public virtual void triggerJQYBAction(EquipmentSkill? skill, BulletInstanceData instanceData) { }

    public virtual void createBulletByEquipmentSkillAction(EquipmentSkill skill, BulletInstanceData instanceData) { }

    public virtual void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void calExtraDamageRateByHurtParametersAction(UnitHurtParameters ps) { }

    public virtual void hurtFinalStopEvent(UnitHurtParameters ps) { }

    /// <summary>Subscribes to all these events until the skill stops.</summary>
    protected void ListenToHero()
    {
        // Call this after base.startWithUnit, which sets hero, and once for each start: a second
        // call would add the handlers again, and each would run twice for one event.
        Scope.Listen(mainData, it => it.resetBeginEvent += resetBeginEvent);
        Scope.Listen(hero.healthIns, it =>
        {
            it.cureSuccAction += cureSuccAction;
            it.hurtBeforeAction += hurtBeforeAction;
        });
        // The handlers are virtual, so these subscriptions reach a subclass's overrides. A new
        // event needs both an empty handler above and a line here, or its override stays silent.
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
}
