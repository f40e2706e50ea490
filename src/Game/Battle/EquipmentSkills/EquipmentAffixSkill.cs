/*
 * Connects battle and hero events to virtual handlers that do nothing by default, so a subclass
 * overrides just the ones it reacts to. The subscriptions are made through Scope when the skill
 * starts, on top of those that the base class makes.
 */
namespace Game.Battle;

/// <summary>Further events for caps, smith affixes and smith skills, beyond those of an ability.</summary>
public abstract class EquipmentAffixSkill : EquipmentPassiveSkill
{
    /// <summary>
    /// An override must call this one, or none of the handlers below is connected.
    /// </summary>
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(battleObject, it => it.waveStartEvent += waveStartEvent);
        Scope.Listen(hero, it =>
        {
            it.toggleWeaponEvent += toggleWeaponEvent;
            it.addEquipmentEvent += addEquipmentEvent;
            it.removeEquipmentEvent += removeEquipmentEvent;
            it.hurtStartEvent += hurtStartEvent;
            it.hurtStopEvent += hurtStopEvent;
            it.hurtAddCriticalAction += hurtAddCriticalAction;
            it.hurtUnitDotByAtkEvent += hurtUnitDotByAtkEvent;
            it.createFgBulletAction += createFgBulletAction;
        });
    }

    public virtual void waveStartEvent() { }

    public virtual void toggleWeaponEvent() { }

    public virtual void addEquipmentEvent(EquipmentInstance instance) { }

    public virtual void removeEquipmentEvent(EquipmentInstance instance) { }

    public virtual void hurtStartEvent(UnitHurtParameters ps) { }

    public virtual void hurtStopEvent(UnitHurtParameters ps) { }

    public virtual void hurtAddCriticalAction(UnitHurtParameters ps) { }

    public virtual void hurtUnitDotByAtkEvent(Foe foe) { }

    public virtual void createFgBulletAction(BulletInstanceData ins) { }

    /// <summary>
    /// Keeps these skills silent: triggerEffectDisplay still restarts its delay but shows no name,
    /// unless a subclass overrides this.
    /// </summary>
    protected override void ShowName() { }
}
