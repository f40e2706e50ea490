/*
 * Turns worn EquipmentInstance objects into live EquipmentIns objects and switches their looks,
 * skills and properties on and off. Making a piece known and enabling it are separate steps, so a
 * piece can be listed and still have no effect. For a normal hero, startEquipment puts on the
 * current suit and subscribes to the suit events of mainData, which then drive the changes until
 * stopEquipment unsubscribes and forgets the pieces. prepareEquipment has to run before that,
 * because it creates the list that startEquipment clears.
 */
namespace Game.Battle;

/// <summary>
/// His equipment works for him: it dresses him and raises his properties. When he changes his set in battle, he keeps his share
/// of health.
/// </summary>
public partial class Hero
{
    /// <summary>
    /// A piece's attack and health are booked under properties of their own; Fed passes other keys
    /// through unchanged.
    /// </summary>
    private static readonly Dictionary<string, string> FedProperties = new()
    {
        [BattleProperty.Attack] = BattleProperty.EquipmentAttack,
        [BattleProperty.Health] = BattleProperty.EquipmentHealth,
    };

    /// <summary>
    /// Raised when a piece gets its EquipmentIns, not each time it is put on.
    /// </summary>
    public event Action<EquipmentInstance>? addEquipmentEvent;

    public event Action<EquipmentInstance>? removeEquipmentEvent;

    public event Action<EquipmentIns>? enableEquipmentEvent;

    public event Action<EquipmentIns>? disableEquipmentEvent;

    /// <summary>He wears another set.</summary>
    public event Action? toggleWeaponEvent;

    /// <summary>All that he has worn in this battle.</summary>
    public List<EquipmentIns> equipmentInsList { get; private set; } = null!;

    public int defaultEquipmentSkinPriority => SkinPriority.Equipment;

    /// <summary>What he has borrowed is seen even over his costumes.</summary>
    public int currentEquipmentSkinPriority => tryUseType == TryUseType.Suit ? SkinPriority.TryUse : defaultEquipmentSkinPriority;

    /// <param name="enable">False only makes it known.</param>
    public void addEquipmentInstance(EquipmentInstance instance, bool enable = true)
    {
        // A set ins marks the piece as known, so adding it again, as when he changes back to an
        // earlier suit, skips this block and only enables it.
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

        // Disabling comes before forgetting, so skills, skin and properties are taken away while
        // the piece is still linked and running.
        if (disable)
            disableEquipmentIns(worn);
        if (remove)
        {
            removeEquipmentEvent?.Invoke(instance);
            // If this stayed set, a later addEquipmentInstance would take the piece for known and
            // never build or list it again.
            instance.ins = null;
            if (equipmentInsList.Remove(worn))
                worn.stop();
        }

        if (disable)
            disableEquipmentEvent?.Invoke(worn);
    }

    public void enableEquipmentIns(EquipmentIns worn)
    {
        // A second call must not add the skin, skills and listeners twice.
        if (worn.enabled)
            return;

        worn.enabled = true;
        // The skin is kept because disableEquipmentIns needs this very object to take it off
        // again.
        worn.skinIns = addSkin(worn.config.skinConfig, worn.config.type, currentEquipmentSkinPriority);
        StartEquipmentSkills(worn);
        resetEquipmentSkill();
        reloadEquipmentProperty(worn.instance);
        AddMastery(worn.instance);
        ListenTo(worn.instance);
    }

    public void disableEquipmentIns(EquipmentIns worn)
    {
        if (!worn.enabled)
            return;

        worn.enabled = false;
        StopListeningTo(worn.instance);
        removeEquipmentProperty(worn.instance);
        // Mastery is booked under the weapon category instead of the piece's uniqueKey, so
        // removeEquipmentProperty does not reach it.
        if (worn.config.isWeapon)
            removeProperty(BattleProperty.WeaponExpAttack, KeyOf(worn.instance), BattlePropertySource.Education);
        resetEquipmentSkill();
        StopEquipmentSkills(worn);
        removeSkin(worn.skinIns);
        worn.skinIns = null;
        setPowerDirty();
    }

    public void reloadEquipmentProperty(EquipmentInstance instance)
    {
        // Taking all away first would cost him the health that only this piece gives.
        foreach (var key in instance.config.upgradeEffect.effectKeys)
        {
            // The loop goes over the keys that the config can affect, so a bonus that the instance
            // no longer has is removed as well.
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

    public bool checkContainEquipment(EquipmentInstance instance) => ins.data.suitData?.equipments.ContainsValue(instance) == true;

    private static string KeyOf(EquipmentInstance weapon) => weapon.config.category.wt ?? "";

    private static string Fed(string property) => FedProperties.GetValueOrDefault(property, property);

    /// <summary>What he has learnt with such weapons adds to his attack.</summary>
    private void AddMastery(EquipmentInstance piece)
    {
        // Leaves out pieces that are not weapons, and weapons without weapon data.
        if (piece is not { config.isWeapon: true, weapon: { } mastery })
            return;

        setPropertyValue(BattleProperty.WeaponExpAttack, KeyOf(piece), mastery.getExtraAttack(), source: BattlePropertySource.Education);
        setPowerDirty();
    }

    private void prepareEquipment()
    {
        equipmentInsList = [];
        equipmentSkillTags = [];
    }

    private void startEquipment()
    {
        equipmentInsList.Clear();
        battleObject.heroResetTriggerNumEvent += BattleObject_resetTriggerNumEvent;
        // Such a hero gets only the weapon of his data. He does not listen to the player's suit
        // changes, and his toggle status stays None here.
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
        startEquipmentSuit();
    }

    /// <summary>The player's things outlive the hero: the next one begins with them anew.</summary>
    private void stopEquipment()
    {
        stopEquipmentSuit();
        if (isNormal)
        {
            mainData.changeSuitAction -= changeSuitAction;
            mainData.equipEquipmentToSuitAction -= equipEquipmentEvent;
            mainData.unequipEquipmentFromSuitAction -= unequipEquipmentEvent;
        }

        // Cleared before the loop below, so subscribers to these two events hear nothing of the
        // teardown; removeEquipmentEvent is still raised for each piece.
        enableEquipmentEvent = null;
        disableEquipmentEvent = null;
        battleObject.heroResetTriggerNumEvent -= BattleObject_resetTriggerNumEvent;
        // Works on a copy, because each removal takes the piece out of equipmentInsList, and
        // changing a list during foreach throws.
        foreach (var worn in equipmentInsList.ToArray())
            removeEquipmentInstance(worn.instance, remove: true);
        equipmentInsList.Clear();
    }

    private void changeSuitAction(HeroSuitData? prev, HeroSuitData? next, bool manual)
    {
        // While a whole suit is lent, it stays on and the player's own change has no effect here.
        if (tryUseType != TryUseType.Suit)
            ChangeOutfit(prev, next);
    }

    private void ChangeOutfit(HeroSuitData? prev, HeroSuitData? next)
    {
        ChangeClothes(() =>
        {
            // The pieces are only disabled. They keep their ins and their place in
            // equipmentInsList, ready for a change back.
            foreach (var worn in prev?.equipments.Values.ToArray() ?? [])
                removeEquipmentInstance(worn);
            // While a weapon is lent, the suit's own weapon is made known but stays off; the other
            // pieces are enabled.
            foreach (var worn in next?.equipments.Values.ToArray() ?? [])
                addEquipmentInstance(worn, enable: !LentWeaponReplaces(worn));
        });
        toggleStatus = HeroToggleStatus.Prepare;
        toggleWeaponEvent?.Invoke();
    }

    private bool LentWeaponReplaces(EquipmentInstance own) => tryUseType == TryUseType.Weapon && own.config.isWeapon;

    private void equipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        // Only a piece for the suit he has on takes effect at once, unless something lent stands
        // in its place. Otherwise it is just made known.
        if (suit == ins.data.suitData && tryUseType != TryUseType.Suit && !LentWeaponReplaces(instance))
            ChangeClothes(() => addEquipmentInstance(instance));
        else
            addEquipmentInstance(instance, enable: false);
    }

    private void unequipEquipmentEvent(HeroSuitData suit, EquipmentInstance instance)
    {
        // A piece that is not enabled gives him nothing, so it is forgotten without touching his
        // health or raising disableEquipmentEvent.
        if (instance.ins is { enabled: true })
            ChangeClothes(() => removeEquipmentInstance(instance, remove: true));
        else
            removeEquipmentInstance(instance, disable: false, remove: true);
    }

    private void ChangeClothes(Action change)
    {
        // The share is taken before the change and applied to the new maximum: 300 of 600 is 0.5,
        // so a new maximum of 800 gives 400. A maximum of 0 counts as a full share, which avoids
        // dividing by zero.
        var share = ins.maxHealth > 0 ? ins.currentHealth / ins.maxHealth : 1;
        change();
        // Comes before the health is set, so the share is applied to the maximum that holds after
        // both steps.
        enableEquipmentSuit();
        if (share < 1)
            ins.setCurrentHealth(share * ins.maxHealth);
    }
}
