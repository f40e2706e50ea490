namespace Game.State;

/// <summary>The event with the snowed-in chests. Its tasks are counted and paid with those of all events.</summary>
partial class EducationData
{
    public ChestHDDataRoot? chestHDDataRoot => ChestHDDataHandler.Instance.dataRoot;

    public ChestHDData? chestHDData1 => chestHDDataRoot?.getData(1);

    public void addChestHDCount(ChestHDData data, int count) => AddPoints(data, count);

    /// <inheritdoc cref="TakePoints"/>
    public void removeChestHDCount(ChestHDData data, int count) => TakePoints(data, count);

    public ChestHDRewardData? getChestHDRewardData(ChestHDData data) => data.Draw();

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
