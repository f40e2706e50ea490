/*
 * Shows the day's trials with one of them as the current boss, and enters its battle. ShowDay
 * fetches the list and chooses the boss; reloadTrialData then redraws what depends on the choice,
 * from the row of bosses to the rewards. Both run when the page is shown and at startStageAction,
 * while the nodes in the row update their own marks from the trial's events. The enter button acts
 * on curTrialData.
 */
using EducationUI;

namespace WeekHDUI;

/// <summary>The day's bosses. The current one hangs before the gong, with the rewards for beating him.</summary>
public sealed partial class WeekHDTrialNode : EventPage<WeekHDData>
{
    private List<TrialData> trialDataList = [];
    /// <summary>
    /// Null until a day with at least one trial has been shown.
    /// </summary>
    private TrialData? curTrialData;

    private bool IsLastDay => Event.openData is { IsLastDay: true };

    protected override void Show()
    {
        rewardTitleLabel.Text = LocalizedUtils.StringForKey("获得奖励");
        Scope.On(enterBtn.Clicked, onClickEnterBtn);
        Scope.Listen(Event, it => it.startStageAction += _ => ShowDay());
        Scope.EverySecond(() => refreshLabel.Text = IsLastDay
            ? LocalizedUtils.StringForKey("今天是最后一班")
            : LocalizedUtils.Format("({0}后刷新)", DateTimeFormatter.Default2Unit.GetFormatString(Event.cycle.stage.openData?.remainTime ?? 0)));
        ShowDay();
    }

    private void ShowDay()
    {
        trialDataList = Event.getTrialList(educationData);
        // Chooses the first trial with unlockStatus. If none has it, the last one stands there, so
        // the page is not left without a boss.
        if (trialDataList.Count > 0)
            reloadTrialData(trialDataList.Find(static trial => trial.unlockStatus) ?? trialDataList[^1]);
    }

    private void reloadTrialData(TrialData trialData)
    {
        curTrialData = trialData;
        nameLabel.Text = trialData.config.localizedName;
        aimTitle.Text = LocalizedUtils.StringForKey(trialData.config.waveConfig?.name);
        bossNode.reload(educationNode, trialData);
        bossNode.passed.SelectedIndex = 0; // here a stamp across the gong shows it
        bossList.Fill(trialDataList, (WeekHDBossNode boss, TrialData trial) => boss.reload(educationNode, trial));
        // Passed is tested first, so a beaten boss shows as finished whatever its unlockStatus.
        status.SelectedPage = enterBtn.iconStatus.SelectedPage =
            trialData.passStatus ? "finish" : trialData.unlockStatus ? "unlock" : "lock";
        enterBtn.finishLabel.Text = LocalizedUtils.StringForKey(IsLastDay ? "打完收工" : "明日再来");
        if (trialData.isUnlocked)
            educationData.viewTrial(trialData);
        reloadReward();
    }

    private void reloadReward()
    {
        var reward = educationData.getTrialReward(curTrialData!, inMenu: true);
        // Adds the reward tied to the stage after the highest one reached, or to stage 1 when
        // there is no chapter data.
        if (curTrialData!.config.getStageRewardConfig((educationData.chapterData?.maxStage ?? 0) + 1) is { } more)
            reward.add(more.reward);
        // Shrinks the list as it grows: up to 3 rewards keep full size, 4 get 0.8257, and from 5
        // on the scale is 4 / count, so 5 give 0.8 and 8 give 0.5.
        rewardList.Scale = new Vector2(reward.count < 4 ? 1 : reward.count == 4 ? 0.8257f : 4f / reward.count);
        rewardList.FillRewards(reward);
    }

    private void onClickEnterBtn()
    {
        // The order counts: changeTrialWait is called only when the boss is unlocked, the window
        // still takes touches and the reward channel is not blocked. An untouchable window means
        // that an earlier tap has already got through.
        if (curTrialData is not { unlockStatus: true } trial || !window.Touchable
            || educationNode.checkRewardChannelFobbiden(trial.dataRoot.channel) || !educationNode.changeTrialWait(trial))
            return;

        window.Touchable = false; // the battle closes it when the bout begins
        educationNode.EnterTrial(trial);
    }
}

/// <summary>One boss, and whether he is beaten.</summary>
public sealed partial class WeekHDBossNode
{
    public void reload(EducationNode mainNode, TrialData trialData)
    {
        Scope.Renew(mainNode);
        bossIcon.Url = $"ui://TrialUI/TrialBossIcon{trialData.config.waveConfig?.foeIcon}";
        Scope.Listen(trialData, it =>
        {
            it.unlockAction += reloadLockStatus;
            it.passAction += reloadLockStatus;
        });
        // The events report only later changes, so the present state is drawn here.
        reloadLockStatus();

        void reloadLockStatus() =>
            (locked.SelectedIndex, passed.SelectedIndex) = (trialData.isUnlocked ? 0 : 1, trialData.passStatus ? 1 : 0);
    }
}
