/*
 * Puts items on the hero and takes them off, in two stages: an item is first registered in
 * equipmentInsList, then enabled, which gives it its skin, skills and properties. The player's own
 * hero wears his suit and follows the suit events of mainData; other heroes wear only their
 * weapon. Changes in battle go through ChangeClothes, which keeps the share of health.
 * prepareEquipment must run before startEquipment, and stopEquipment undoes the registrations and
 * subscriptions.
 */
namespace Game.Battle;

/// <summary>
/// The hero's equipment, which changes his figure and raises his properties. When he changes his loadout in battle, he keeps his
/// share of health.
/// </summary>
public partial class Hero
{
    /// <summary>
    /// An item's attack and health are filed under separate equipment properties; other keys stay
    /// as they are. Setting and removing must both go through Fed, or a value would stay behind.
    /// </summary>
    private static readonly Dictionary<string, string> FedProperties = new()
    {
        [BattleProperty.Attack] = BattleProperty.EquipmentAttack,
        [BattleProperty.Health] = BattleProperty.EquipmentHealth,
    };

    public event Action<EquipmentInstance>? addEquipmentEvent;

    public event Action<EquipmentInstance>? removeEquipmentEvent;

    public event Action<EquipmentIns>? enableEquipmentEvent;

    public event Action<EquipmentIns>? disableEquipmentEvent;

    /// <summary>Raised when the hero wears another loadout.</summary>
    public event Action? toggleWeaponEvent;

    /// <summary>Every item that the hero has worn in this battle.</summary>
    public List<EquipmentIns> equipmentInsList { get; private set; } = null!;

    public int defaultEquipmentSkinPriority => SkinPriority.Equipment;

    /// <summary>The skin priority of new items. Borrowed equipment is shown even over costumes.</summary>
    public int currentEquipmentSkinPriority => tryUseType == TryUseType.Suit ? SkinPriority.TryUse : defaultEquipmentSkinPriority;

    /// <param name="enable">False only registers the item.</param>
    public void addEquipmentInstance(EquipmentInstance instance, bool enable = true)
    {
        // A missing ins means that the item is not registered yet. An item that was only disabled
        // keeps its ins, so wearing it again neither lists it twice nor raises addEquipmentEvent.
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

    /// <param name="remove">Whether to forget the item altogether.</param>
    public void removeEquipmentInstance(EquipmentInstance instance, bool disable = true, bool remove = false)
    {
        if (instance.ins is not { } worn)
            return;

        if (disable)
            disableEquipmentIns(worn);
        if (remove)
        {
            // Raised before ins is cleared, so listeners can still reach it through the instance.
            removeEquipmentEvent?.Invoke(instance);
            instance.ins = null;
            if (equipmentInsList.Remove(worn))
                worn.stop();
        }

        // Uses the local worn, because instance.ins may be null by now.
        if (disable)
            disableEquipmentEvent?.Invoke(worn);
    }

    public void enableEquipmentIns(EquipmentIns worn)
    {
        if (worn.enabled)
            return;

        // The priority is read at this moment, so an item keeps the one that was valid when it was
        // put on.
        worn.skinIns = addSkin(worn.config.skinConfig, worn.config.type, currentEquipmentSkinPriority);
        StartEffects(worn);
        // Putting on one item makes the skills of all registered items count from the beginning.
        resetEquipmentSkill();
        ListenTo(worn.instance);
    }

    public void disableEquipmentIns(EquipmentIns worn)
    {
        if (!worn.enabled)
            return;

        StopListeningTo(worn.instance);
        // Runs before the effects stop, so that no ready skill of this item stays in eSkills for
        // the next strike.
        resetEquipmentSkill();
        StopEffects(worn);
        removeSkin(worn.skinIns);
        worn.skinIns = null;
    }

    public void reloadEquipmentProperty(EquipmentInstance instance)
    {
        // Removing all effects first would cost him the health that only this item gives.
        foreach (var key in instance.config.upgradeEffect.effectKeys)
        {
            // An effect key without a value now loses its old one. uniqueKey keeps the values of
            // different items apart.
            if (instance.properties.TryGetValue(key, out var value))
                setPropertyValue(Fed(key), instance.uniqueKey, value);
            else
                removeProperty(Fed(key), instance.uniqueKey);
        }

        setPowerDirty();
    }

    public void removeEquipmentProperty(EquipmentInstance instance)
    {
        foreach (var key in instance.config.upgradeEffect.effectKeys)
            removeProperty(Fed(key), instance.uniqueKey);
    }

    /// <summary>
    /// Mastery is filed by the kind of weapon, not by the item, so two weapons of one kind use the
    /// same key.
    /// </summary>
    private static string KeyOf(EquipmentInstance weapon) => weapon.config.category.wt ?? "";

    private static string Fed(string property) => FedProperties.GetValueOrDefault(property, property);

    /// <summary>Adds the attack that the player has earned with this kind of weapon.</summary>
    private void AddMastery(EquipmentInstance piece)
    {
        if (piece is not { config.isWeapon: true, weapon: { } mastery })
            return;

        setPropertyValue(BattleProperty.WeaponExpAttack, KeyOf(piece), mastery.getExtraAttack(), source: BattlePropertySource.Education);
        setPowerDirty();
    }

    private void StartEffects(EquipmentIns worn)
    {
        worn.enabled = true;
        StartEquipmentSkills(worn);
        reloadEquipmentProperty(worn.instance);
        AddMastery(worn.instance);
    }

    private void StopEffects(EquipmentIns worn)
    {
        worn.enabled = false;
        removeEquipmentProperty(worn.instance);
        // Key and source must match those in AddMastery, or the bonus would outlast the weapon.
        if (worn.config.isWeapon)
            removeProperty(BattleProperty.WeaponExpAttack, KeyOf(worn.instance), BattlePropertySource.Education);
        StopEquipmentSkills(worn);
        setPowerDirty();
    }

    private void prepareEquipment()
    {
        // startEquipment clears this list, so it must exist by then.
        equipmentInsList = [];
        equipmentSkillTags = [];
    }

    private void startEquipment()
    {
        equipmentInsList.Clear();
        battleObject.heroResetTriggerNumEvent += BattleObject_resetTriggerNumEvent;
        if (!isNormal)
        {
            if (ins.data.weaponInstance is { } weapon)
                addEquipmentInstance(weapon);
            // With None, canToggle stays false and strikes are not counted.
            toggleStatus = HeroToggleStatus.None;
            return;
        }

        mainData.changeSuitAction += changeSuitAction;
        mainData.equipEquipmentToSuitAction += equipEquipmentEvent;
        mainData.unequipEquipmentFromSuitAction += unequipEquipmentEvent;
        foreach (var worn in ins.data.suitData?.equipments.Values.ToArray() ?? [])
            addEquipmentInstance(worn);
        toggleStatus = HeroToggleStatus.Prepare;
        startEquipmentSuit();
    }

    /// <summary>Resets the player's items: they outlive the hero, and the next hero must find them as new.</summary>
    private void stopEquipment()
    {
        stopEquipmentSuit();
        if (isNormal)
        {
            mainData.changeSuitAction -= changeSuitAction;
            mainData.equipEquipmentToSuitAction -= equipEquipmentEvent;
            mainData.unequipEquipmentFromSuitAction -= unequipEquipmentEvent;
        }

        // Emptied before the items come off, so these listeners do not hear of the clearing up;
        // removeEquipmentEvent is still raised for each item.
        enableEquipmentEvent = null;
        disableEquipmentEvent = null;
        battleObject.heroResetTriggerNumEvent -= BattleObject_resetTriggerNumEvent;
        // A copy, because each removal shortens the list during the loop.
        foreach (var worn in equipmentInsList.ToArray())
            removeEquipmentInstance(worn.instance, remove: true);
        equipmentInsList.Clear();
    }

    private void changeSuitAction(HeroSuitData? prev, HeroSuitData? next, bool manual)
    {
        // While a whole suit is borrowed, a change of his own suit does not show on him.
        if (tryUseType != TryUseType.Suit)
            ChangeOutfit(prev, next);
    }

    private void ChangeOutfit(HeroSuitData? prev, HeroSuitData? next)
    {
        ChangeClothes(() =>
        {
            // The old items come off first. In the other order, an item in both suits would end up
            // disabled, and a new weapon of the same kind would lose its mastery bonus. They stay
            // registered for a later change.
            foreach (var worn in prev?.equipments.Values.ToArray() ?? [])
                removeEquipmentInstance(worn);
            // While a weapon is lent to him, his own one is only registered.
            foreach (var worn in next?.equipments.Values.ToArray() ?? [])
                addEquipmentInstance(worn, enable: !LentWeaponReplaces(worn));
        });
        // Each change starts the wait for the next one again.
        toggleStatus = HeroToggleStatus.Prepare;
        toggleWeaponEvent?.Invoke();
    }

    private bool LentWeaponReplaces(EquipmentInstance own) => tryUseType == TryUseType.Weapon && own.config.isWeapon;

    private void equipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        // Only an item for the suit that he wears now goes on at once; for another suit, or behind
        // borrowed equipment, it is just registered.
        if (suit == ins.data.suitData && tryUseType != TryUseType.Suit && !LentWeaponReplaces(instance))
            ChangeClothes(() => addEquipmentInstance(instance));
        else
            addEquipmentInstance(instance, enable: false);
    }

    private void unequipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        // An item that is not worn gives him no health, so it can be forgotten without
        // ChangeClothes.
        if (instance.ins is { enabled: true })
            ChangeClothes(() => removeEquipmentInstance(instance, remove: true));
        else
            removeEquipmentInstance(instance, disable: false, remove: true);
    }

    private void ChangeClothes(Action change)
    {
        // With 300 of 400 health the share is 0.75; if the new maximum is 600, he gets 450. A
        // maximum of 0 counts as full, which avoids a division by 0.
        var share = ins.maxHealth > 0 ? ins.currentHealth / ins.maxHealth : 1;
        change();
        // Comes before the health is set, so that a maximum changed by the suit is already
        // counted.
        enableEquipmentSuit();
        if (share < 1)
            ins.setCurrentHealth(share * ins.maxHealth);
    }
}
