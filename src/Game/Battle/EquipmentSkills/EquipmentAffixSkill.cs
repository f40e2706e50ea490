namespace Game.Battle;

/// <summary>Further events for caps, smith affixes and smith skills, beyond those of an ability.</summary>
public abstract class EquipmentAffixSkill : EquipmentPassiveSkill
{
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

    public virtual void waveStartEvent() { }

    public virtual void toggleWeaponEvent() { }

    public virtual void addEquipmentEvent(EquipmentInstance instance) { }

    public virtual void removeEquipmentEvent(EquipmentInstance instance) { }

    public virtual void hurtStartEvent(UnitHurtParameters ps) { }

    public virtual void hurtStopEvent(UnitHurtParameters ps) { }

    public virtual void hurtAddCriticalAction(UnitHurtParameters ps) { }

    public virtual void hurtUnitDotByAtkEvent(Foe foe) { }

    public virtual void createFgBulletAction(BulletInstanceData ins) { }

    protected override void ShowName() { }
}
