namespace Game.State;

/// <summary>The event with the snowed-in chests. Its tasks are counted and paid with those of all events.</summary>
partial class EducationData
{
    public ChestHDDataRoot? chestHDDataRoot => ChestHDDataHandler.Instance.dataRoot;

    public ChestHDData? chestHDData1 => chestHDDataRoot?.getData(1);

    public void saveChestHD() => addCacheData(EduModule.ChestHD);

    public void addChestHDCount(ChestHDData data, int count)
    {
        data.addCount(count);
        saveChestHD();
    }

    /// <summary>Takes points. The caller has checked that the player has enough.</summary>
    public void removeChestHDCount(ChestHDData data, int count)
    {
        data.removeCount(count);
        saveChestHD();
    }

    /// <summary>Draws from the open chest. With its last prize the next chest opens.</summary>
    /// <returns>The prize, not yet marked as claimed; null when none is left.</returns>
    public ChestHDRewardData? getChestHDRewardData(ChestHDData data)
    {
        var left = data.curRewardList.FindAll(static reward => !reward.isClaimed);
        if (left.Count != 1)
            return left.getRandomOneByWeight();

        data.reloadCurRewardList();
        return left[0];
    }

    /// <summary>Gives a prize for one point. The caller has checked that the player has one.</summary>
    /// <returns>The prize and the rewards given; null when no prize is left.</returns>
    public (ChestHDRewardData Drawn, SimpleRewardListConfig Given)? ThawChestHDReward(ChestHDData data)
    {
        if (getChestHDRewardData(data) is not { } drawn)
            return null;

        drawn.claimReward();
        var given = GiveOfEvent(data, drawn.config.reward);
        removeChestHDCount(data, 1);
        return (drawn, given);
    }
}
