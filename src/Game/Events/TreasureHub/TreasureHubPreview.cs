/*
 * Lists the states to preview, in an order that matters: the steps change the same track data, so
 * each builds on the one before.
 */
namespace Game.Events;

/// <summary>The hub of a player who has bought five tracks, and its rules.</summary>
public sealed class TreasureHubPreview : EventPreview
{
    public TreasureHubPreview() : base(week: 1)
    {
        Open("nothing bought", () => new TreasureHubWindow());
        Step("five bought", () => Track.setAccumulatedOpenCount(5));
        Step("claimed, twelve bought", () =>
        {
            // Claimed before the count goes up, and it stays claimed, since
            // setAccumulatedOpenCount passes over claimed rewards.
            Hub.claimAccReward(Track.accRewardDataGroup.Values.First());
            Track.setAccumulatedOpenCount(12);
        });
        Open("its rules", () => new TreasureHubRulePageWindow());
    }

    private static TreasureHubAccumulatedRewardModuleData Track => Hub.treasureHubDataRoot.accumulatedRewardData;
}
