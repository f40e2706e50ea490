/*
 * Shows the offer first, then buys the bounty and claims its first reward.
 */
namespace Game.Events;

/// <summary>The bounty's window before and after the purchase.</summary>
public sealed class BountyPreview : PlayerPreview
{
    public BountyPreview() : base(SamplePlayer.Late)
    {
        Open("on offer", () => new BountyWindow());
        Open("bought", () =>
        {
            // Payment comes first: without it the stage update unlocks nothing, and the claim
            // would fail.
            Hub.bountyDataRoot.setPaid(-1);
            Hub.updateBountyStage();
            Hub.claimBounty(Hub.bountyDataRoot.dataList[0]);
            return new BountyWindow();
        });
    }
}
