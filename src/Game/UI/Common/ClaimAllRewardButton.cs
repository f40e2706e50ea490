using EducationUI;

namespace CommonUI;

/// <summary>Claims all available rewards of one or more tracks. It is hidden while there are none.</summary>
public partial class ClaimAllRewardButton
{
    private EducationNode educationNode = null!;
    private IReadOnlyList<IRewardSourceRoot> roots = [];
    private bool rewardStateChangedInThisFrame;

    public void reload(EducationNode node, params IReadOnlyList<IRewardSourceRoot> roots)
    {
        Scope.Renew(node);
        (educationNode, this.roots) = (node, roots);
        foreach (var root in roots)
        {
            root.anyRewardStateChangeEvent += onRewardStateChange; // a root may forward it with its own add
            Scope.Defer(() => root.anyRewardStateChangeEvent -= onRewardStateChange);
        }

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
        button.Visible = roots.Any(static root => root.hasClaimableReward());
    }

    private void onClick()
    {
        if (!button.Visible)
            return;

        button.Visible = false;
        educationNode.mainData.claimAllReward(roots, claimedAll => rewardStateChangedInThisFrame |= !claimedAll);
    }
}
