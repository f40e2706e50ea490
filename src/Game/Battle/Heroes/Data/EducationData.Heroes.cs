namespace Game.State;

/// <summary>The player's heroes and what they wear.</summary>
public partial class EducationData
{
    private const int FirstHero = 1;

    public event Action<HeroSuitData>? selectSuitAction;

    public event Action<HeroSuitData>? unselectSuitAction;

    /// <summary>
    /// Raised when the hero changes his loadout: the old one, the new one, and whether the player chose it by hand.
    /// </summary>
    public event Action<HeroSuitData?, HeroSuitData?, bool>? changeSuitAction;

    public event Action<HeroSuitData, EquipmentInstance>? equipEquipmentToSuitAction;

    public event Action<HeroSuitData, EquipmentInstance>? unequipEquipmentFromSuitAction;

    public event Action<bool>? changeMuteAction;

    /// <summary>Lends the hero a weapon for a number of waves. The hero sets it while he is in the field.</summary>
    public Func<EquipmentConfig, int, StageRewardData?, EquipmentInstance>? tryUseEquipmentAction { get; set; }

    public HeroDialogueDataRoot? heroDialogueDataRoot => HeroDialogueDataHandler.Instance.dataRoot;

    public HeroDataRoot? heroDataRoot => HeroDataHandler.Instance.dataRoot;

    public HeroData heroData => getHeroData(FirstHero);

    /// <summary>The hero that is used if no heroes are configured.</summary>
    private HeroData PlainHero => field ??= HeroData.Plain(FirstHero);

    public HeroData getHeroData(int id) => heroDataRoot?.getData(id) ?? PlainHero;

    /// <summary>Changes the hero's loadout.</summary>
    /// <param name="force">Also allows a loadout without a weapon.</param>
    public void setSuit(HeroData heroData, HeroSuitData? suit, bool manual = false, bool force = false)
    {
        if (suit == null || suit.weapon == null && !force)
            return;

        var before = heroData.suitData;
        if (suit == before)
        {
            heroData.updateWeaponInstance();
            return;
        }

        foreach (var other in heroData.suitList)
        {
            if (other != suit && other.unselect())
                unselectSuitAction?.Invoke(other);
        }

        if (suit.select())
            selectSuitAction?.Invoke(suit);
        heroData.updateSuitData();
        changeSuitAction?.Invoke(before, suit, manual);
        saveHero();
    }

    /// <summary>
    /// Puts an item into a slot of a loadout. The item that was there is taken out, and the new one is taken out of its old
    /// loadout.
    /// </summary>
    /// <param name="instance">Null only empties the slot.</param>
    public void setSuitSlot(HeroData heroData, HeroSuitData suit, int slotId, EquipmentInstance? instance)
    {
        if (suit.getInstance(slotId) is { } worn)
        {
            if (worn == instance)
                return;

            TakeOff(suit, worn);
        }

        if (instance != null)
        {
            if (heroData.suits.GetValueOrDefault(instance.suitId) is { } other)
                TakeOff(other, instance);
            if (suit.addEquipment(slotId, instance))
            {
                instance.equip(suit.id, slotId);
                OnSuitChanged(instance);
                equipEquipmentToSuitAction?.Invoke(suit, instance);
            }
        }

        saveHero();
        saveEquipment();
    }

    /// <summary>Puts an item into a slot of a loadout of the player's own hero, or empties the slot.</summary>
    public void setSuitSlot(HeroSuitData suit, int slotId, EquipmentInstance? instance) => setSuitSlot(heroData, suit, slotId, instance);

    /// <summary>Changes these slots of a loadout. Null empties a slot.</summary>
    public void Wear(HeroSuitData suit, IReadOnlyDictionary<int, EquipmentInstance?> pieces)
    {
        foreach (var (slot, piece) in pieces)
            setSuitSlot(suit, slot, piece);
    }

    public EquipmentInstance? tryUseEquipment(EquipmentConfig config, int remainCount, StageRewardData? stageReward) =>
        tryUseEquipmentAction?.Invoke(config, remainCount, stageReward);

    /// <summary>Records that the hero has said his line for this occasion.</summary>
    public void updateHeroDialogue(string key)
    {
        heroDialogueDataRoot?.updateDialogue(key);
        saveHeroDialogue();
    }

    public void saveHeroDialogue() => addCacheData("heroDialogue");

    public void saveHero() => addCacheData("hero");

    public void saveEquipment() => addCacheData("equipment");

    private void tryUseEquipment(SimpleRewardConfig reward, StageRewardData? stageReward)
    {
        if (equipmentDataRoot.getData(reward.rewardId) is { } weapon)
            reward.rewardInstance = tryUseEquipment(weapon.config, (int)reward.count, stageReward);
    }

    private void TakeOff(HeroSuitData suit, EquipmentInstance instance)
    {
        if (!suit.removeEquipment(instance))
            return;

        instance.unequip();
        OnSuitChanged(instance);
        unequipEquipmentFromSuitAction?.Invoke(suit, instance);
    }

    private void OnSuitChanged(EquipmentInstance moved)
    {
        setEquipmentListNeedSort(moved.config.type, moved.config.weaponType);
        heroData.updateSuitData();
        heroData.updateWeaponInstance();
        OnEquipmentChanged();
    }
}
