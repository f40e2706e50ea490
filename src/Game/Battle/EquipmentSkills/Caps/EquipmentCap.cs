namespace Game.Battle;

/// <summary>An extra affix of an item. Read its numbers from <see cref="cap"/> at each use: they rise while it runs.</summary>
public class EquipmentCap : EquipmentPassiveSkill
{
    public EquipmentCapInstance cap { get; private set; } = null!;

    /// <summary>The announcement of a weapon skill to which <see cref="triggerExtraEffectDisplay"/> adds its name.</summary>
    public virtual string? equipmentSkillTag => null;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        cap = Given<EquipmentCapInstance>(parameters, "cap");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(cap, it => it.upLevelAction += upLevelAction);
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

    public override float getCCRandom01() => battleObject.stageObj.getCCEquipmentRandom01(cap.instance.uniqueKey);

    public virtual void triggerExtraEffectDisplay()
    {
        if (equipmentSkillTag is { } announced)
        {
            damageTextObject.getTextObject(announced)
                ?.showTextNodeAni3(equipmentIns.instance.quality, equipmentIns.config.url, LocalizedUtils.StringForKey(cap.name));
        }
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

    public virtual void upLevelAction() { }

    public virtual void waveStartEvent() { }

    public virtual void toggleWeaponEvent() { }

    public virtual void addEquipmentEvent(EquipmentInstance instance) { }

    public virtual void removeEquipmentEvent(EquipmentInstance instance) { }

    public virtual void hurtStartEvent(UnitHurtParameters ps) { }

    public virtual void hurtStopEvent(UnitHurtParameters ps) { }

    public virtual void hurtAddCriticalAction(UnitHurtParameters ps) { }

    public virtual void hurtUnitDotByAtkEvent(Foe foe) { }

    public virtual void createFgBulletAction(BulletInstanceData ins) { }

    protected override void ShowName()
    {
        Announce(cap.name, cap.config.iconUrl);
        hero.capTriggerDisplayAction?.Invoke(cap);
    }
}

/// <summary>A cap that does nothing in battle.</summary>
public sealed class EquipmentCap1 : EquipmentCap;
