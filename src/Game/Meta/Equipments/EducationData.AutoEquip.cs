namespace Game.State;

/// <summary>What the hero finds he puts on at once, as long as nothing else is in the way.</summary>
// TODO: equipment - proposing the best of what he owns
partial class EducationData
{
    /// <returns>The set that it is in now; none when all have something there.</returns>
    public HeroSuitData? equipEquipment(EquipmentInstance item)
    {
        var slot = item.config.type;
        var suit = getSuitDataByNoEquipment(heroData, slot);
        if (suit != null)
            setSuitEquipment(suit, slot, item);
        return suit;
    }

    /// <summary>He fills the set that he wears first.</summary>
    public HeroSuitData? getSuitDataByNoEquipment(HeroData heroData, int slotId)
    {
        if (heroData.suitData is { } worn && worn.getInstance(slotId) == null)
            return worn;

        return Array.Find(heroData.suitList, suit => suit.getInstance(slotId) == null);
    }
}
