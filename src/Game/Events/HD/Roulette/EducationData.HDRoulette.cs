namespace Game.State;

/// <summary>The roulettes of the common events.</summary>
partial class EducationData
{
    /// <summary>Opens a slot and gives a random prize. The caller takes the point.</summary>
    /// <returns>The rewards given; null for an open slot, or when no prize is left.</returns>
    public SimpleRewardListConfig? drawHDRoulette(HDData hd, HDRouletteSlotData slot)
    {
        if (slot.item != null || hd.currData?.roulettePoolList.getRandomOneByWeight() is not { } item)
            return null;

        item.status = HDRouletteItemStatus.Unlocked;
        var given = GiveOfEvent(hd, item.reward);
        slot.updateItem(item, given);
        return given;
    }
}
