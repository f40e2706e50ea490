namespace EducationUI;

/// <summary>Announces completed tasks of the battle pass, and shows the rewards of its purchase.</summary>
public partial class EducationNode
{
    /// <summary>The target for flying points: the level bar while that is visible.</summary>
    private UIObject BattlePassPointTarget =>
        UIRoot.Instance.Children.OfType<BPWindow>().FirstOrDefault()?.bpNode?.activeNode.iconNode ?? (UIObject)uiNode.bpBtn;

    private void startBattlePass() => Scope.Listen(mainData, it =>
    {
        it.bpTaskCompleteEvent += task =>
        {
            if (!mainData.bpDataRoot.active.isMaxLevel)
                GuideAnimeManager.Instance.addBPGetAnime(task);
        };
        it.claimBPPaidRewardEvent += ShowPurchaseReward;
    });
}
