using Game.Meta.Equipments;

namespace Game.Battle.Heroes;

/// <summary>His equipment works for him: it dresses him and raises his properties. When he changes his set in battle, he keeps his share of health.</summary>
// TODO: equipment - its skills, abilities, caps, attacks, smithing and sets
public partial class Hero
{
    private static readonly Dictionary<string, string> FedProperties = new()
    {
        [BattleProperty.Attack] = BattleProperty.EquipmentAttack,
        [BattleProperty.Health] = BattleProperty.EquipmentHealth,
    };

    public event Action<EquipmentInstance>? addEquipmentEvent;

    public event Action<EquipmentInstance>? removeEquipmentEvent;

    public event Action<EquipmentIns>? enableEquipmentEvent;

    public event Action<EquipmentIns>? disableEquipmentEvent;

    /// <summary>He wears another set.</summary>
    public event Action? toggleWeaponEvent;

    /// <summary>All that he has worn in this battle.</summary>
    public List<EquipmentIns> equipmentInsList { get; private set; } = null!;

    /// <param name="enable">False only makes it known.</param>
    public void addEquipmentInstance(EquipmentInstance instance, bool enable = true)
    {
        if (instance.ins == null)
        {
            instance.ins = new EquipmentIns(instance);
            instance.ins.start();
            equipmentInsList.Add(instance.ins);
            addEquipmentEvent?.Invoke(instance);
        }

        if (!enable)
            return;

        enableEquipmentIns(instance.ins);
        enableEquipmentEvent?.Invoke(instance.ins);
    }

    /// <param name="remove">Forgets it altogether.</param>
    public void removeEquipmentInstance(EquipmentInstance instance, bool disable = true, bool remove = false)
    {
        if (instance.ins is not { } worn)
            return;

        if (disable)
            disableEquipmentIns(worn);
        if (remove)
        {
            removeEquipmentEvent?.Invoke(instance);
            instance.ins = null;
            if (equipmentInsList.Remove(worn))
                worn.stop();
        }

        if (disable)
            disableEquipmentEvent?.Invoke(worn);
    }

    public void enableEquipmentIns(EquipmentIns worn)
    {
        if (worn.enabled)
            return;

        worn.enabled = true;
        worn.skinIns = addSkin(worn.config.skinConfig, worn.config.type);
        setPowerDirty();
        resetEquipmentSkill();
        reloadEquipmentProperty(worn.instance);
        worn.instance.upgradeLevelEvent += reloadEquipmentProperty;
        worn.instance.upgradeQualityEvent += reloadEquipmentProperty;
        if (worn.instance is { config.isWeapon: true, weapon: { } mastery })
        {
            setPropertyValue(
                BattleProperty.WeaponExpAttack, KeyOf(worn), mastery.getExtraAttack(), source: BattlePropertySource.Education);
        }
    }

    public void disableEquipmentIns(EquipmentIns worn)
    {
        if (!worn.enabled)
            return;

        worn.enabled = false;
        worn.instance.upgradeLevelEvent -= reloadEquipmentProperty;
        worn.instance.upgradeQualityEvent -= reloadEquipmentProperty;
        removeEquipmentProperty(worn.instance);
        if (worn.config.isWeapon)
            removeProperty(BattleProperty.WeaponExpAttack, KeyOf(worn), BattlePropertySource.Education);
        resetEquipmentSkill();
        removeSkin(worn.skinIns);
        worn.skinIns = null;
        setPowerDirty();
    }

    public void reloadEquipmentProperty(EquipmentInstance instance)
    {
        removeEquipmentProperty(instance); // what it no longer gives
        foreach (var (key, value) in instance.properties)
            setPropertyValue(FedProperties.GetValueOrDefault(key, key), instance.uniqueKey, value);
    }

    public void removeEquipmentProperty(EquipmentInstance instance)
    {
        foreach (var key in instance.config.upgrade.values[UnitValueType.Effect].effectKeys)
            removeProperty(FedProperties.GetValueOrDefault(key, key), instance.uniqueKey);
    }

    public bool checkContainEquipment(EquipmentInstance instance) => ins.data.suitData?.equipments.ContainsValue(instance) == true;

    private static string KeyOf(EquipmentIns worn) => worn.config.category.wt ?? "";

    private void prepareEquipment() => equipmentInsList = [];

    private void startEquipment()
    {
        equipmentInsList.Clear();
        battleObject.heroResetTriggerNumEvent += BattleObject_resetTriggerNumEvent;
        if (!isNormal)
        {
            if (ins.data.weaponInstance is { } weapon)
                addEquipmentInstance(weapon);
            toggleStatus = HeroToggleStatus.None;
            return;
        }

        mainData.changeSuitAction += changeSuitAction;
        mainData.equipEquipmentToSuitAction += equipEquipmentEvent;
        mainData.unequipEquipmentFromSuitAction += unequipEquipmentEvent;
        foreach (var worn in ins.data.suitData?.equipments.Values.ToArray() ?? [])
            addEquipmentInstance(worn);
        toggleStatus = HeroToggleStatus.Prepare;
    }

    /// <summary>The player's things outlive the hero: the next one begins with them anew.</summary>
    private void stopEquipment()
    {
        if (isNormal)
        {
            mainData.changeSuitAction -= changeSuitAction;
            mainData.equipEquipmentToSuitAction -= equipEquipmentEvent;
            mainData.unequipEquipmentFromSuitAction -= unequipEquipmentEvent;
        }

        enableEquipmentEvent = null;
        disableEquipmentEvent = null;
        battleObject.heroResetTriggerNumEvent -= BattleObject_resetTriggerNumEvent;
        foreach (var worn in equipmentInsList.ToArray())
            removeEquipmentInstance(worn.instance, remove: true);
        equipmentInsList.Clear();
    }

    private void changeSuitAction(HeroSuitData? prev, HeroSuitData? next, bool manual)
    {
        KeepShareOfHealth(() =>
        {
            foreach (var worn in prev?.equipments.Values.ToArray() ?? [])
                removeEquipmentInstance(worn);
            foreach (var worn in next?.equipments.Values.ToArray() ?? [])
                addEquipmentInstance(worn);
        });
        toggleStatus = HeroToggleStatus.Prepare;
        toggleWeaponEvent?.Invoke();
        setPowerDirty();
    }

    private void equipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        if (suit == ins.data.suitData)
            KeepShareOfHealth(() => addEquipmentInstance(instance));
        else
            addEquipmentInstance(instance, enable: false);
    }

    private void unequipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        if (instance.ins is { enabled: true })
            KeepShareOfHealth(() => removeEquipmentInstance(instance, remove: true));
        else
            removeEquipmentInstance(instance, disable: false, remove: true);
    }

    private void KeepShareOfHealth(Action change)
    {
        var share = ins.maxHealth > 0 ? ins.currentHealth / ins.maxHealth : 1;
        change();
        if (share < 1)
            ins.setCurrentHealth(share * ins.maxHealth);
    }
}
