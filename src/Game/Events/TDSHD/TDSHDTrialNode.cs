using TrialUI;

namespace TDSHDUI;

/// <summary>The chapters of the long trial: the boss at the end of each, and its rewards.</summary>
public sealed partial class TDSHDTrialNode : EventPage<TDSHDData>
{
    protected override void Show()
    {
        var trial = Event.trialDataRoot!;
        doorNode.reload(educationNode, window, trial.curTrialData!);
        levelList.Fill(trial.dataList, (TrialLevelChoseBtn button, TrialData level, int index) =>
        {
            button.reload(level);
            button.Scope.On(button.Clicked, () => selectLevel(index));
        });
        levelList.LayoutNow();

        // The chapter that the player entered last, or the next one if he has won it.
        var last = Math.Min(trial.lastEnterLevel, trial.dataList.Count - 1);
        selectLevel(Math.Min(last + trial.dataList[last].passed, trial.dataList.Count - 1));
    }

    private void selectLevel(int index)
    {
        if (levelList.GetItem(index) is not TrialLevelChoseBtn { trialData: var level } button)
            return;

        levelList.SelectedIndex = index;
        doorNode.Level = level;
        aimTitle.Text = LocalizedUtils.Format("第{0}章目标", level.displayChapterIndex);
        aimDesc.Text = LocalizedUtils.Format("通过{0}关", level.config.stage.Count);
        bossIcon.Url = $"ui://TrialUI/TrialBossIcon{level.config.waveConfig?.foeIcon}";
        if (level.isUnlocked)
            educationData.viewTrial(level);
        button.reloadRedPoint();
        var reward = educationData.getTrialReward(level, inMenu: true);
        reward.merge();
        rewardList.FillRewards(reward);
    }
}
