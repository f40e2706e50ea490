/*
 * Holds the rewards of one step in a list whose index is the line. The row methods turn a
 * RewardTrack into that index through On, so the order of simpleRewardConfigs decides which line a
 * reward belongs to.
 */
namespace Game.Events;

/// <summary>One step of the equipment bonus, with a reward for each line.</summary>
public sealed class EquipmentBonusByCountData : UnitSimpleData<EquipmentBonusByCountConfig>, ITrackRow
{
    public List<EquipmentBonusRewardData> rewardDatas { get; } = [];

    public bool unlock => rewardDatas.Exists(static line => line.status != EquipmentBonusRewardData.StatusLocked);

    int ITrackRow.id => config.UpgradeCount;

    public SimpleRewardListConfig RewardOn(RewardTrack track) => On(track)?.reward ?? [];

    /// <summary>
    /// A line without a reward counts as claimed, so it never looks outstanding.
    /// </summary>
    public bool isClaimed(RewardTrack track) => On(track) is null or { status: EquipmentBonusRewardData.StatusClaimed };

    public bool claim(RewardTrack track) => On(track)?.claimReward() ?? false;

    protected override void Load(Dictionary<string, object?>? saved)
    {
        rewardDatas.Clear();
        loadListUserData(saved, "rewardDatas", rewardDatas, config.simpleRewardConfigs);
    }

    private EquipmentBonusRewardData? On(RewardTrack track) => rewardDatas.ElementAtOrDefault((int)track);
}
