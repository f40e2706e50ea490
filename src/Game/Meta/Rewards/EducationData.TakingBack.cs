namespace Game.State;

/// <summary>The player swaps what he has just been given for something else.</summary>
partial class EducationData
{
    /// <summary>Takes it back. An order that paid for it stays as it is.</summary>
    /// <returns>What was taken; none when it cannot be found.</returns>
    public SimpleRewardConfig? reverseRewardWithOutIAP(SimpleRewardConfig entry)
    {
        var count = entry.count;
        switch (entry.rewardType)
        {
            case SimpleRewardType.Resource:
                removeResource(entry.rewardId, count);
                break;
            case SimpleRewardType.Equipment when equipmentDataRoot.getData(entry.rewardId) is { isMaterial: true } material:
                for (count = 0; count < entry.count && material.instanceDatas is [var first, ..]; count++)
                    removeEquipmentInstance(first);
                break;
            case SimpleRewardType.Equipment when entry.rewardInstance is EquipmentInstance given:
                removeEquipmentInstance(given);
                count = 1;
                break;
            case SimpleRewardType.Equipment:
                Log.Error($"无法正确收回装备:{entry.rewardId}");
                return null;
            case SimpleRewardType.EquipmentChip:
                removeEquipmentChip(entry.rewardId, count);
                break;
            case SimpleRewardType.Prop:
                removeProp(entry.rewardId, (int)count);
                break;
            case SimpleRewardType.Sticker:
                removeSticker(entry.rewardId, (int)count);
                break;
            case SimpleRewardType.Patron when PatronOf(entry) is ({ remainTime: > 0 } card, var days):
                activatePatron(card, -days);
                break;
            default:
                count = 0;
                break;
        }

        var taken = entry.copy();
        taken.clearExtraCount();
        taken.count = count;
        return taken;
    }
}
