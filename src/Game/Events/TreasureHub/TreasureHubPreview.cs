namespace Game.Events;

/// <summary>The hub of a player who has bought five tracks, and its rules.</summary>
public sealed class TreasureHubPreview : EventPreview
{
    public TreasureHubPreview() : base(week: 1)
    {
        Open("nothing bought", () => new TreasureHubWindow());
        Step("five bought", () => Hub.treasureHubDataRoot.accumulatedRewardData.setAccumulatedOpenCount(5));
        Step("claimed, twelve bought", () =>
        {
            Hub.treasureHubDataRoot.accumulatedRewardData.claimAccReward();
            Hub.treasureHubDataRoot.accumulatedRewardData.setAccumulatedOpenCount(12);
        });
        Open("its rules", () => new TreasureHubRulePageWindow());
    }
}
