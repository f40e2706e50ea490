using EducationUI;

namespace HDCommonUI;

/// <summary>
/// The bar from one stage of total points to the next, with the reward at its end. A list of them looks like one long bar.
/// </summary>
public sealed partial class PointStageBar
{
    /// <param name="total">Returns all points of the run.</param>
    /// <param name="before">The previous stage, if there is one.</param>
    /// <param name="claim">Gives the reward.</param>
    public void reload(
        EducationNode educationNode, IPointEvent data, Func<int> total, HDStageData stage, HDStageData? before,
        Func<SimpleRewardListConfig> claim)
    {
        Scope.Renew(educationNode);
        var from = before?.config.count ?? 0;
        itemNode.reload(educationNode.mainData.Offered(stage.config.reward, stage.status == HDStageStatus.Claim));
        countLabel.Text = $"{stage.config.count}";
        Scope.Listen(data, it => it.changeCountAction += _ => reloadView());
        Scope.On(claimArea.Clicked, onClickAction);
        reloadView();

        void reloadView()
        {
            Max = stage.config.count - from;
            Value = Math.Clamp(total() - from, 0, Max);
            status.SelectedPage = stage.status switch { HDStageStatus.Lock => "locked", HDStageStatus.Unlock => "unlocked", _ => "claimed" };
        }

        void onClickAction()
        {
            if (stage.status != HDStageStatus.Unlock)
                return;

            var given = claim();
            reloadView();
            PopupManager.Instance.ShowWindow(new RewardWindow(given) { bgType = RewardWindowBgType.DWHD });
        }
    }
}
