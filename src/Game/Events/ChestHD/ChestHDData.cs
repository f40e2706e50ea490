namespace Game.Events;

/// <summary>
/// Prizes are dealt into chests in the order of their ids. One chest is open; when it is empty, the next takes its place.
/// </summary>
public sealed class ChestHDData : PointEventData<ChestHDConfig>
{
    /// <summary>All prizes, ascending by id. The two lists below have the same order.</summary>
    public List<ChestHDRewardData> rewardList => RewardTable.List;

    /// <summary>The prizes of the open chest, claimed ones included.</summary>
    public List<ChestHDRewardData> curRewardList { get; private set; } = [];

    /// <summary>The prizes of the chests that follow.</summary>
    public List<ChestHDRewardData> remainRewardList { get; private set; } = [];

    public override string module => EduModule.ChestHD;

    public override string redPointKey => RedPointKey.ChestHD + id;

    public string redPointChestTabKey => redPointKey + "ChestTab";

    public int ChestCount => (rewardList.Count + config.rewardPerCount - 1) / config.rewardPerCount;

    /// <summary>Index of the open chest, from 0; the number of chests once all are empty.</summary>
    public int ChestIndex => HasPrizes ? (rewardList.Count - remainRewardList.Count - 1) / config.rewardPerCount : ChestCount;

    public bool HasPrizes => rewardList.Exists(static reward => !reward.isClaimed);

    public override string? WhyNoMorePoints =>
        !HasPrizes ? "奖励已经全部抽取完了"
        : hdPoint >= rewardList.Count(static reward => !reward.isClaimed) ? "热水已经够用了"
        : null;

    protected override RewardTable<ChestHDConfig, ChestHDRewardConfig, ChestHDRewardData> RewardTable { get; } =
        new(static config => config.rewards);

    /// <summary>Draws from the open chest. With its last prize the next chest opens.</summary>
    /// <returns>The prize, not yet marked as claimed; null when none is left.</returns>
    public ChestHDRewardData? Draw()
    {
        var left = curRewardList.FindAll(static reward => !reward.isClaimed);
        if (left.Count != 1)
            return left.getRandomOneByWeight();

        reloadCurRewardList();
        return left[0];
    }

    /// <summary>Opens the next chest. The last one stays open, even when it is empty.</summary>
    public void reloadCurRewardList()
    {
        if (remainRewardList.Count == 0)
            return;

        curRewardList.ForEach(static reward => reward.status = ChestHDRewardDataStatus.Over);
        curRewardList = [.. remainRewardList.Take(config.rewardPerCount)];
        curRewardList.ForEach(static reward => reward.status = ChestHDRewardDataStatus.Stay);
        remainRewardList.RemoveRange(0, curRewardList.Count);
    }

    protected override void updateValue()
    {
        base.updateValue();
        remainRewardList = rewardList.FindAll(static reward => reward.status == ChestHDRewardDataStatus.Prepare);
        curRewardList = rewardList.FindAll(static reward => reward.status == ChestHDRewardDataStatus.Stay);
        if (curRewardList.Count == 0)
            reloadCurRewardList();
    }
}

/// <summary>State of the chest that holds a prize: still closed, open, or replaced by the next.</summary>
public enum ChestHDRewardDataStatus
{
    Prepare = 0, Stay = 1, Over = 2,
}

public sealed partial class ChestHDRewardData : UnitSimpleData<ChestHDRewardConfig>, IWeightObject
{
    public event Action<ChestHDRewardData>? claimAction;

    [Saved("s")] public ChestHDRewardDataStatus status { get; internal set; }

    [Saved("c")] public bool isClaimed { get; private set; }

    public int weight => config.weight;

    public void claimReward()
    {
        if (isClaimed)
            return;

        isClaimed = true;
        claimAction?.Invoke(this);
    }
}
