namespace Game.Store;

/// <summary>For a tea break, a piece of one or two stars from a silver chest may be replaced by one of three.</summary>
public static class EquipmentSwap
{
    private const int WeaponChest = 203, GearChest = 303;

    /// <summary>The player may have locked the piece or put it on since he got it.</summary>
    public static bool Takes(SimpleRewardConfig entry) => entry is
    {
        rewardType: SimpleRewardType.Equipment,
        equipmentInstance: { isProtected: false, equiped: false, config: { isMaterial: false, quality.id: < EquipmentQuality.Q3 } },
    };

    public static string ChanceText(StoreDataRoot store) =>
        StringConvert.colorString(FloatConvert.rateString(store.equipSwapSuccRate));

    /// <summary>Draws whether the piece is replaced, and tells the player.</summary>
    /// <returns>The new piece; null if he keeps the old one.</returns>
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
        hub.Redeem(drawn); // it takes the other one's place in the open window
        return drawn[0];
    }
}
