namespace Game.Events;

/// <summary>The player's progress on the path of orchids. In saves, a stop is called "lhj".</summary>
public sealed class YLXXLotteryData : FlowerLotteryData
{
    public override string SingleStopClaimMode => "singleLhj";

    protected override string MilestonesKey => "lhjCompletionData";

    protected override FlowerTreeData MakeTree() => new YLXXTreeData();

    protected override EndlessMilestones MakeMilestones() => new YLXXLhjCompletionData();
}

public sealed class YLXXTreeData() : FlowerTreeData("lhjClaimCount", "lhjNodes");

public sealed class YLXXLhjCompletionData() : EndlessMilestones("totalLhjClaimCount", "completionRewardClaimCount");
