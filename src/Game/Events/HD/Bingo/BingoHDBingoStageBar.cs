using EducationUI;

namespace BingoHDUI;

/// <summary>The way from one stage of total points to the next, with the reward at its end.</summary>
public sealed partial class BingoHDBingoStageBar
{
    public void reload(EducationNode educationNode, HDData hdData, HDStageData stageData)
    {
        Scope.Renew(educationNode);
        var before = hdData.currData!.stageList.TakeWhile(stage => stage != stageData).LastOrDefault()?.config.count ?? 0;
        itemNode.reload(stageData.config.reward);
        countLabel.Text = $"{stageData.config.count}";
        Scope.Listen(hdData, it => it.changeCountAction += _ => reloadView());
        Scope.On(claimArea.Clicked, onClickAction);
        reloadView();

        void reloadView()
        {
            Max = stageData.config.count - before;
            Value = Math.Clamp(hdData.totalHdPoint - before, 0, Max);
            status.SelectedPage =
                stageData.status switch { HDStageStatus.Lock => "locked", HDStageStatus.Unlock => "unlocked", _ => "claimed" };
        }

        void onClickAction()
        {
            if (stageData.status != HDStageStatus.Unlock)
                return;

            var given = educationNode.mainData.claimStageReward(stageData, hdData);
            reloadView();
            PopupManager.Instance.ShowWindow(new RewardWindow(given, null) { bgType = RewardWindowBgType.DWHD });
        }
    }
}
