namespace Game.Events;

public enum TreeHDSlotDataStatus
{
    /// <summary>No prize has hung there yet.</summary>
    None = 0,

    /// <summary>The place has a new prize, and the tree is still being filled.</summary>
    Prepare = 1,

    Lock = 2,

    /// <summary>The one place that can be picked now.</summary>
    Unlock = 3,

    Claimed = 4,
}

/// <summary>A place on the tree and the prize that hangs there.</summary>
public sealed partial class TreeHDSlotData : StatusData<TreeHDSlotConfig, TreeHDSlotDataStatus>
{
    public event Action<TreeHDSlotData>? prepareAction, lockAction, unlockAction, claimAction;

    [Saved("r")] public int rewardId { get; private set; }

    /// <summary>The content of the prize's chests, if they were opened.</summary>
    public SimpleRewardListConfig? chestReward { get; private set; }

    public TreeHDRewardData? reward { get; private set; }

    public SimpleRewardListConfig finalReward => chestReward ?? reward?.config.reward ?? [];

    public void reload(TreeHDData data) => reward = data.rewards.GetValueOrDefault(rewardId);

    /// <param name="force">Whether to replace a prize that still hangs there.</param>
    public bool prepareSlot(EducationData mainData, TreeHDRewardData rewardData, bool force)
    {
        if (!force && status is not (TreeHDSlotDataStatus.None or TreeHDSlotDataStatus.Claimed))
            return false;

        (reward, rewardId) = (rewardData, rewardData.id);
        rewardData.addCount();
        chestReward = rewardData.config.getChest ? OpenChests(mainData, rewardData.config.reward) : null;
        status = TreeHDSlotDataStatus.Prepare;
        prepareAction?.Invoke(this);
        return true;
    }

    public bool lockSlot() => Move(TreeHDSlotDataStatus.Prepare, TreeHDSlotDataStatus.Lock, lockAction);

    public bool unlockSlot() => Move(TreeHDSlotDataStatus.Lock, TreeHDSlotDataStatus.Unlock, unlockAction);

    public bool claimSlot() => Move(TreeHDSlotDataStatus.Unlock, TreeHDSlotDataStatus.Claimed, claimAction);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("s", (int)status);
        if (chestReward != null)
            cacheData["cr"] = chestReward.toCacheData();
        else
            cacheData.Remove("cr");
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (TreeHDSlotDataStatus)parameters.intValue("s");
        chestReward = parameters.dictionaryValue("cr") is { Count: > 0 } saved ? new SimpleRewardListConfig(saved) : null;
    }

    private static SimpleRewardListConfig OpenChests(EducationData mainData, SimpleRewardListConfig prize)
    {
        SimpleRewardListConfig found = [];
        foreach (var one in prize.Where(static one => one.rewardType == SimpleRewardType.Chest))
        {
            if (mainData.chestConfigRoot.getConfig(one.rewardId) is not { } chest)
                continue;

            for (var left = (int)one.count; left > 0; left--)
                found.AddList(mainData.getRewardByChest(chest));
        }

        found.merge(mergeEquip: true); // a saved list holds each thing once
        return found;
    }
}

/// <summary>How often a prize has hung on the tree in this run.</summary>
public sealed partial class TreeHDRewardData : UnitSimpleData<TreeHDRewardConfig>
{
    [Saved("c")] public int count { get; private set; }

    public bool isOver => config.limit >= 1 && count >= config.limit;

    public void addCount() => count++;
}
