namespace Game.Store;

/// <summary>A tea break may turn a piece of one or two stars out of a silver chest into one of three.</summary>
public static class EquipmentSwap
{
    private const int WeaponChest = 203, GearChest = 303;

    public static bool Takes(SimpleRewardConfig entry) => entry is
    {
        rewardType: SimpleRewardType.Equipment,
        equipmentInstance.config: { isMaterial: false, quality.id: < EquipmentQuality.Q3 },
    };

    public static string ChanceText(StoreDataRoot store) =>
        StringConvert.colorString(FloatConvert.rateString(store.equipSwapSuccRate));

    /// <summary>Tries the player's luck, and tells him how it went.</summary>
    /// <returns>The piece that he has now instead; none if he keeps the old one.</returns>
    public static SimpleRewardConfig? Try(EducationData hub, SimpleRewardConfig entry)
    {
        if (FloatConvert.toCCRandom01(1) >= hub.storeDataRoot.equipSwapSuccRate)
        {
            Toast.Show("这次没能成功更换为3星装备..再继续试试");
            return null;
        }

        var chest = entry.equipmentInstance!.config.isWeapon ? WeaponChest : GearChest;
        Toast.Show("已成功将一个1-2星装备更换为3星装备");
        hub.addEquipSwapCount();
        hub.reverseRewardWithOutIAP(entry);
        var drawn = hub.instantiateReward([new SimpleRewardConfig(SimpleRewardType.Chest, chest, 1)]);
        hub.claimReward(drawn, RewardChannel.EquipmentSwap);
        return drawn[0];
    }
}
