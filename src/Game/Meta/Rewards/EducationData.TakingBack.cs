namespace Game.State;

/// <summary>Takes rewards back from the player, so that he can exchange them.</summary>
partial class EducationData
{
    /// <summary>Takes a reward back that the player has just got. An order with which he paid for it stays as it is.</summary>
    /// <returns>The part that was taken; null if the equipment can't be identified.</returns>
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
