namespace EducationUI;

/// <summary>Announces finished tasks of the battle pass, and shows what buying it gave.</summary>
public partial class EducationNode
{
    /// <summary>Where its points fly: to the level bar while that is in view.</summary>
    private UIObject BattlePassPointTarget =>
        UIRoot.Instance.Children.OfType<BPWindow>().FirstOrDefault()?.bpNode?.activeNode.iconNode ?? (UIObject)uiNode.bpBtn;

    private void startBattlePass() => Scope.Listen(mainData, it =>
    {
        it.bpTaskCompleteEvent += task => GuideAnimeManager.Instance.addBPGetAnime(task);
        it.claimBPPaidRewardEvent += ShowPurchaseReward;
    });
}
