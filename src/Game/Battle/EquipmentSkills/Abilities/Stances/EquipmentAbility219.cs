namespace Game.Battle;

/// <summary>
/// For each wave the hero borrows another sword of the same quality. Its abilities run on him, and the skill slots of his own
/// sword (<see cref="EquipmentSkillOtherOne"/>) fire its skills.
/// </summary>
public sealed class EquipmentAbility219 : EquipmentAbility
{
    private const string LentTag = "Ability219Other";

    /// <summary>The swords that can be borrowed.</summary>
    public List<EquipmentData> equipmentDatas { get; private set; } = [];

    /// <summary>The hero's own sword, while another one is borrowed.</summary>
    public EquipmentInstance? weaponInstance { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var own = equipmentIns.config;
        equipmentDatas = [.. mainData.equipmentDataRoot.datas.Values.Where(data =>
            data.config is { isWeapon: true, weaponType: WeaponCategory.Sword } sword
            && sword.id != own.id && sword.quality == own.quality)];
        if (hero.otherWeaponInstance is { } lent)
            addEquipmentInstanceByInstance(lent);
        else if (battleObject.battleStatus == BattleStatus.WaveStay)
            BattleObject_waveStayEvent();
    }

    public override void BattleObject_waveStayEvent()
    {
        BattleObject_waveOverEvent();
        addEquipmentInstance();
    }

    public override void BattleObject_waveOverEvent()
    {
        removeWeaponInstance();
        hero.otherWeaponInstance = null;
    }

    public override void stop(bool dispose)
    {
        removeWeaponInstance();
        base.stop(dispose);
    }

    /// <summary>
    /// Borrows a random sword and raises it to the quality and level of the hero's own. Without a candidate nothing is borrowed.
    /// </summary>
    public void addEquipmentInstance()
    {
        if (weaponInstance != null || equipmentDatas.Count == 0)
            return;

        var own = equipmentIns.instance;
        var lent = new EquipmentInstance();
        lent.reloadByConfig(equipmentDatas.getRandomOne()!.config);
        lent.upgradeQuality(Math.Max(0, own.quality - own.config.quality.id));
        lent.upgradeLevel(own.level, replace: true);
        lent.ins = new EquipmentIns(lent);
        lent.ins.start();
        addEquipmentInstanceByInstance(lent);
        Announce(lent.config.name, Config.iconUrl);
        hero.otherWeaponInstance = lent;
    }

    public void addEquipmentInstanceByInstance(EquipmentInstance wi)
    {
        weaponInstance = equipmentIns.instance;
        foreach (var (own, lent) in equipmentIns.activeSkillList.Zip(wi.ins!.activeSkillList))
        {
            own.targetIns = lent;
            lent.instance.upgradeLevel(own.instance.level, replace: true);
        }

        Link(wi.ins);
    }

    public void removeWeaponInstance()
    {
        if (weaponInstance == null)
            return;

        weaponInstance = null;
        equipmentIns.activeSkillList.ForEach(static skill => skill.targetIns = null);
        Link(null);
    }

    public void addSkill(EquipmentIns? ins)
    {
        removeSkill();
        foreach (var lent in ins?.instance.abilitys ?? [])
        {
            var id = lent.config.id;
            hero.triggerSkillInterval(
                Hero.Numbered(nameof(EquipmentAbility), id), Hero.Numbered(LentTag, id), needReset: true,
                new() { ["equipmentIns"] = ins, ["ability"] = lent });
        }
    }

    public void removeSkill() => hero.removeSkillByPrefix(LentTag);

    private void Link(EquipmentIns? lent)
    {
        equipmentIns.targetIns = lent;
        hero.changeWeaponTargetInsAction?.Invoke(lent);
        addSkill(lent);
        hero.TellWeaponToggled();
    }
}
