using Messages;

namespace Game.Social;

/// <summary>The steps of paying the reward of a finished week.</summary>
public enum ClanTrialSelfDataStatus
{
    None = 0,
    Upload = 1,
    NeedGetReward = 2,
    NeedClaimReward = 3,
    NeedAckReward = 4, // paid, but the server doesn't know it yet
    AckComplete = 5,
    PrepareClaimReward = 6, // the settlement has been asked for
}

/// <summary>The player's result against the clan's boss in a finished week, and his reward.</summary>
public sealed class ClanTrialSelfData : UnitSimpleData<ClanConfig>
{
    private const int NoPeriod = -1;

    /// <summary>His place in the clan; 0 for none.</summary>
    public int no { get; private set; }

    /// <summary>His damage as a fraction of the boss's health.</summary>
    public double count { get; private set; }

    /// <summary>Number of members who fought.</summary>
    public int num { get; private set; }

    public int bossId { get; private set; }

    /// <summary>The week's end in server seconds; 0 if unknown.</summary>
    public int deadline { get; private set; }

    public int period { get; private set; } = NoPeriod;

    public ClanTrialSelfDataStatus status { get; set; }

    public SimpleRewardListConfig rewards { get; private set; } = [];

    /// <summary>Called when a week has ended. An earlier reward that is not paid yet comes first.</summary>
    public void AwaitRewardOf(int ended, int endTime)
    {
        if (status is ClanTrialSelfDataStatus.None or ClanTrialSelfDataStatus.AckComplete)
            (period, deadline, status) = (ended, endTime, ClanTrialSelfDataStatus.NeedGetReward);
    }

    public void Take(ClanTrialGetRewardModel settlement)
    {
        (period, no, count, num, bossId) =
            (settlement.Period, settlement.No, settlement.Count, settlement.Num, settlement.BossId);
        rewards = new SimpleRewardListConfig(
            settlement.Rewards.ToDictionary(static one => one.Key, static object? (one) => one.Value));
        status = no >= 1 ? ClanTrialSelfDataStatus.NeedClaimReward : ClanTrialSelfDataStatus.None;
    }

    public void clear() => reloadDataByData(null);

    public override Dictionary<string, object?> toCacheData()
    {
        (cacheData["no"], cacheData["count"], cacheData["num"], cacheData["bossId"]) = (no, count, num, bossId);
        (cacheData["deadline"], cacheData["period"], cacheData["status"]) = (deadline, period, (int)status);
        cacheData.setReward("reward", rewards);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        no = parameters.intValue("no");
        count = parameters.doubleValue("count");
        num = parameters.intValue("num");
        bossId = parameters.intValue("bossId");
        deadline = parameters.intValue("deadline");
        period = parameters.intValue("period", NoPeriod);
        status = (ClanTrialSelfDataStatus)parameters.intValue("status");
        rewards = new SimpleRewardListConfig(parameters.dictionaryValue("reward"));
    }
}
