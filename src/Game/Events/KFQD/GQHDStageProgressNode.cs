using EducationUI;

namespace GQHDUI;

/// <summary>A reward for the total of draws. A tap claims it, or opens the window in which it may be doubled.</summary>
public sealed partial class GQHDStageProgressNode
{
    public void reload(EducationNode educationNode, KFQDData data, KFQDStageData stageData)
    {
        Scope.Renew(educationNode);
        countLabel.Text = LocalizedUtils.Format("参与{0}次", stageData.config.count);
        itemNode.reload(stageData.config.reward);
        isSpecial.SelectedIndex = stageData.config.isSpecial ? 1 : 0;
        Scope.Listen(stageData, it =>
        {
            it.unlockAction += reloadView;
            it.claimAction += _ => reloadView();
        });
        Scope.On(Clicked, () =>
        {
            if (stageData is { IsReady: true, checkHasExtraReward: true })
                PopupManager.Instance.ShowWindow(new GQHDGemWindow(data, stageData));
            else if (educationNode.mainData.ClaimKFQDStage(data, stageData) is { } given)
                PopupManager.Instance.ShowWindow(new RewardWindow(given));
        });
        reloadView();

        void reloadView()
        {
            itemNode.Touchable = stageData.status == KFQDStageStatus.Lock;
            status.SelectedPage = stageData.IsReady ? "unlock" : itemNode.Touchable ? "lock" : "claimed";
        }
    }
}
