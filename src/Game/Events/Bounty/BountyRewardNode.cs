/*
 * Fills a poster from its reward and keeps it in step with the status. A tap goes to claimBounty;
 * a successful claim raises claimAction, which redraws the poster through reloadView.
 */
using EducationUI;

namespace BountyUI;

/// <summary>The poster of one stage reward. A tap claims it.</summary>
public sealed partial class BountyRewardNode
{
    public void reload(EducationNode educationNode, BountyData bountyData)
    {
        Scope.Renew(educationNode);
        face.Url = $"ui://BountyUI/Wanted{bountyData.id}";
        desLabel.Text = LocalizedUtils.Format("第{0}关", bountyData.config.stage);
        itemNode.reload(bountyData.config.reward[0]);
        Scope.Listen(bountyData, it =>
        {
            it.unlockAction += reloadView;
            it.claimAction += reloadView;
        });
        Scope.On(touchGraph.Clicked, () =>
        {
            if (educationNode.mainData.claimBounty(bountyData) is { } given)
                educationNode.onClaimReward(given);
        });
        reloadView(bountyData);
    }

    /// <summary>
    /// The status number is also the page index: 0 locked, 1 claimable, 2 claimed.
    /// </summary>
    private void reloadView(BountyData row) => statusPage.SelectedIndex = (int)row.status;
}
