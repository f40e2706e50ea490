namespace Game.State;

/// <summary>The player's heroes and what they wear.</summary>
public partial class EducationData
{
    private const int FirstHero = 1;

    /// <summary>Stands in where no heroes are configured.</summary>
    private HeroData? plainHero;

    public event Action<HeroSuitData>? selectSuitAction;

    public event Action<HeroSuitData>? unselectSuitAction;

    /// <summary>From which set to which, and whether the player chose it himself.</summary>
    public event Action<HeroSuitData?, HeroSuitData?, bool>? changeSuitAction;

    public event Action<HeroSuitData, EquipmentInstance>? equipEquipmentToSuitAction;

    public event Action<HeroSuitData, EquipmentInstance>? unequipEquipmentFromSuitAction;

    public event Action<bool>? changeMuteAction;

    /// <summary>Lends the hero a weapon for so many waves. He sets it himself while he is on the field.</summary>
    public Func<EquipmentConfig, int, StageRewardData?, EquipmentInstance>? tryUseEquipmentAction { get; set; }

    public HeroDialogueDataRoot? heroDialogueDataRoot => HeroDialogueDataHandler.Instance.dataRoot;

    public HeroDataRoot? heroDataRoot => HeroDataHandler.Instance.dataRoot;

    public HeroData heroData => getHeroData(FirstHero);

    public HeroData getHeroData(int id) => heroDataRoot?.getData(id) ?? (plainHero ??= MakePlainHero());

    public void setMute(bool mute)
    {
        heroData.setMute(mute);
        changeMuteAction?.Invoke(mute);
        saveHero();
    }

    /// <summary>The hero changes his equipment.</summary>
    /// <param name="force">Also into a set without a weapon.</param>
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

    /// <summary>Puts a piece into a set; what was there comes out, and so does the piece from the set that it was in.</summary>
    /// <param name="instance">None only empties the slot.</param>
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

    /// <summary>Fills or empties a slot in an outfit of the player's own hero.</summary>
    public void setSuitSlot(HeroSuitData suit, int slotId, EquipmentInstance? instance) => setSuitSlot(heroData, suit, slotId, instance);

    public EquipmentInstance? tryUseEquipment(EquipmentConfig config, int remainCount, StageRewardData? stageReward) =>
        tryUseEquipmentAction?.Invoke(config, remainCount, stageReward);

    /// <summary>The hero has said his line for this occasion.</summary>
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

    private static HeroData MakePlainHero()
    {
        var config = new HeroConfig();
        config.initialize(new Dictionary<string, object?>
        {
            ["id"] = FirstHero,
            ["basic"] = new Dictionary<string, object?> { ["health"] = 1000, ["attack"] = 100 },
        });
        var hero = new HeroData();
        hero.reloadByConfig(config);
        return hero;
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
        foreach (var suit in heroData.suitList)
            suit.needAutoEquipRedPointDirty = true;
    }
}
