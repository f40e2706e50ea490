namespace Game.State;

/// <summary>Equipment that the hero puts on by himself: new pieces for empty slots, and the best of what he owns.</summary>
partial class EducationData
{
    /// <summary>Raised with whether the loadout could wear something better now.</summary>
    public event Action<HeroSuitData, bool>? needAutoEquipRedPointChangeEvent;

    /// <returns>The loadout that holds the piece now; null if none had an empty slot for it, or may hold it.</returns>
    public HeroSuitData? equipEquipment(EquipmentInstance item)
    {
        var slot = item.config.type;
        var suit = slot == EquipmentSlot.Material ? null : getSuitDataByNoEquipment(heroData, slot); // no screen shows that slot
        if (suit == null || IsKindTaken(suit, item))
            return null;

        setSuitSlot(heroData, suit, slot, item);
        return suit;
    }

    /// <summary>Whether another loadout holds a weapon of the same kind as this one: no two may.</summary>
    public bool IsKindTaken(HeroSuitData suit, EquipmentInstance piece) => piece.config.isWeapon
        && heroData.suitList.Any(other => other != suit && other.weapon?.config.weaponType == piece.config.weaponType);

    /// <summary>The loadout where the slot is empty, first of all the one that the hero wears; null if there is none.</summary>
    public HeroSuitData? getSuitDataByNoEquipment(HeroData heroData, int slotId)
    {
        if (heroData.suitData is { } worn && worn.getInstance(slotId) == null)
            return worn;

        return Array.Find(heroData.suitList, suit => suit.getInstance(slotId) == null);
    }

    /// <summary>The pieces that the loadout should change to, by slot.</summary>
    public Dictionary<int, EquipmentInstance?> getAutoEquipInstance(HeroSuitData suit) =>
        new AutoEquipRules(equipmentDataRoot, EquipmentSuitDataHandler.Instance.dataRoot, heroData).Propose(suit);

    public bool checkNeedAutoEquipRedPoint(HeroSuitData suit) => getAutoEquipInstance(suit).Count > 0;

    public void addAutoEquipCount()
    {
        equipmentDataRoot.addAutoEquipCount();
        saveEquipment();
    }

    /// <summary>The search takes long, so it runs at most once a frame, and only for loadouts marked as changed.</summary>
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
