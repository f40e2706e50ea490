using EducationUI;

namespace CommonUI;

/// <summary>Claims all available rewards of a track. It is hidden while there are none.</summary>
public partial class ClaimAllRewardButton
{
    private EducationNode educationNode = null!;
    private IRewardSourceRoot? rewardSourceRoot;
    private bool rewardStateChangedInThisFrame;

    public void reload(EducationNode node, IRewardSourceRoot rewardSourceRoot)
    {
        Scope.Renew(node);
        (educationNode, this.rewardSourceRoot) = (node, rewardSourceRoot);
        rewardSourceRoot.anyRewardStateChangeEvent += onRewardStateChange; // a root may forward it with its own add
        Scope.Defer(() => rewardSourceRoot.anyRewardStateChangeEvent -= onRewardStateChange);
        Scope.EveryFrame(_ => reloadVisibility());
        onRewardStateChange();
        reloadVisibility();
    }

    protected override void OnCreated() => button.Clicked.Add(onClick);

    private void onRewardStateChange() => rewardStateChangedInThisFrame = true;

    private void reloadVisibility()
    {
        if (!rewardStateChangedInThisFrame)
            return;

        rewardStateChangedInThisFrame = false;
        button.Visible = rewardSourceRoot!.hasClaimableReward();
    }

    private void onClick()
    {
        if (!button.Visible || rewardSourceRoot == null)
            return;

        button.Visible = false;
        educationNode.mainData.claimAllReward(rewardSourceRoot, claimedAll => rewardStateChangedInThisFrame |= !claimedAll);
    }
}
