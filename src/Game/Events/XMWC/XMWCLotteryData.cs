namespace Game.Events;

/// <summary>The player's progress along the plum twigs. In saves, a stop is called "mhj".</summary>
public sealed class XMWCLotteryData : FlowerLotteryData
{
    public override string SingleStopClaimMode => "singleMhj";

    protected override string MilestonesKey => "mhjCompletionData";

    protected override FlowerTreeData MakeTree() => new XMWCTreeData();

    protected override EndlessMilestones MakeMilestones() => new XMWCMhjCompletionData();
}

public sealed class XMWCTreeData() : FlowerTreeData("mhjClaimCount", "mhjNodes");

public sealed class XMWCMhjCompletionData() : EndlessMilestones("totalMhjClaimCount", "completionRewardClaimCount", ahead: 0);
