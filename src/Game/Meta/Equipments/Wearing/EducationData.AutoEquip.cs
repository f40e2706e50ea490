namespace Game.State;

/// <summary>Equipment that is put on without the player choosing it: what the hero finds, and the best of what he owns.</summary>
partial class EducationData
{
    /// <summary>With whether the loadout could wear something better now.</summary>
    public event Action<HeroSuitData, bool>? needAutoEquipRedPointChangeEvent;

    /// <returns>The set that it is in now; none when all have something there.</returns>
    public HeroSuitData? equipEquipment(EquipmentInstance item)
    {
        var slot = item.config.type;
        var suit = slot == EquipmentSlot.Material ? null : getSuitDataByNoEquipment(heroData, slot); // no screen shows that slot
        if (suit != null)
            setSuitSlot(heroData, suit, slot, item);
        return suit;
    }

    /// <summary>He fills the set that he wears first.</summary>
    public HeroSuitData? getSuitDataByNoEquipment(HeroData heroData, int slotId)
    {
        if (heroData.suitData is { } worn && worn.getInstance(slotId) == null)
            return worn;

        return Array.Find(heroData.suitList, suit => suit.getInstance(slotId) == null);
    }

    /// <summary>By slot, what the loadout should wear instead.</summary>
    public Dictionary<int, EquipmentInstance> getAutoEquipInstance(HeroSuitData suit) =>
        new AutoEquipRules(equipmentDataRoot, EquipmentSuitDataHandler.Instance.dataRoot, heroData).Propose(suit);

    public bool checkNeedAutoEquipRedPoint(HeroSuitData suit) => getAutoEquipInstance(suit).Count > 0;

    /// <returns>Whether anything has changed.</returns>
    public bool autoEquip(HeroSuitData suit)
    {
        var proposals = getAutoEquipInstance(suit);
        foreach (var (slot, piece) in proposals)
            setSuitSlot(heroData, suit, slot, piece);
        return proposals.Count > 0;
    }

    public void addAutoEquipCount()
    {
        equipmentDataRoot.addAutoEquipCount();
        saveEquipment();
    }

    /// <summary>The search is long, so it runs at most once a frame, and only for loadouts that a change has marked.</summary>
    private void updateAutoEquipRedPoint()
    {
        foreach (var suit in heroData.suitList)
        {
            if (!suit.needAutoEquipRedPointDirty || EquipmentDataHandler.Instance.dataRoot == null)
                continue;

            suit.needAutoEquipRedPointDirty = false;
            if (checkNeedAutoEquipRedPoint(suit) == suit.needAutoEquipRedPoint)
                continue;

            suit.needAutoEquipRedPoint = !suit.needAutoEquipRedPoint;
            needAutoEquipRedPointChangeEvent?.Invoke(suit, suit.needAutoEquipRedPoint);
        }
    }
}
