using Messages;

namespace Game.Events;

/// <summary>The player's progress in the bridge event. The tasks count what all players have done together.</summary>
public sealed class BWHDData : PointEventData<BWHDConfig>, IPointShop
{
    /// <summary>Ascending by id.</summary>
    public List<HDRewardData> rewardList => RewardTable.List;

    public IReadOnlyList<HDRewardData> Goods => rewardList;

    /// <summary>Asked for when the run has ended: the server's last answer may lack what he has done since then.</summary>
    public override IEnumerable<IGoal> Goals => taskList.OfType<BWHDTaskData>().Select(static task => task.WithOwnWork());

    public override string module => EduModule.BWHD;

    public override string channel => RewardChannel.BWHD;

    public override string redPointKey => RedPointKey.bwhd;

    /// <summary>The repaired share of the bridge, from 0 to 1.</summary>
    public float Built => (float)taskList.Average(static task => Math.Min(1, task.count / task.config.list[^1].count));

    protected override RewardTable<BWHDConfig, HDRewardConfig, HDRewardData> RewardTable { get; } =
        new(static config => config.rewards);

    protected override (string Spendable, string Total) PointKeys => ("c", "tc");

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("told", openData?.AtServer(Run.Period) ?? 0); // the server adds up what was done in its run
        return base.toCacheData();
    }

    protected override ChainedTask MakeTask() => new BWHDTaskData();

    protected override void PointsChanged() => this.updateRewardViewStatus();

    protected override void updateValue()
    {
        base.updateValue();
        rewardList.ForEach(reward => reward.BelongTo(this, redPointKey));
    }
}

/// <summary>
/// A task shared by all players. The player's own work only raises <c>totalCount</c>, which the server sums up; the task's count
/// follows the server's answer.
/// </summary>
public sealed class BWHDTaskData : TotalledTask
{
    /// <summary>The server's last answer; null before the first.</summary>
    public PackGetBWHDModel? model { get; private set; }

    public override CalResult statCount(TaskParameters ps)
    {
        if (ps.force)
            return base.statCount(ps);

        if (ps.type == taskType && IsOfItsChests(ps))
            totalCount += ps.cnt;
        return CalResult.None;
    }

    /// <summary>Raises the count to that of all players; never lowers it.</summary>
    public CalResult Follow(PackGetBWHDModel shared)
    {
        model = shared;
        return RaiseTo(shared.Count);
    }

    public BWHDTaskData WithOwnWork()
    {
        RaiseTo(totalCount);
        return this;
    }

    private CalResult RaiseTo(double done) =>
        done > count ? statCount(new TaskParameters(done - count) { force = true, type = taskType }) : CalResult.None;
}
