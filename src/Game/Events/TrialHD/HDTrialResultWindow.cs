/*
 * Shows the result of a run in an event's trial and offers the next one. OnInit prepares the ad,
 * writes score and place through ShowScore, and fills the reward panel, while reloadRetryBtn picks
 * the retry page and runs again when the event's run ends. A retry by ad goes from onClickAdsBtn
 * to playAdsResult, then through the choice of a suit to enterNextTrial. stageObj must hold an
 * HDTrialStageObject before OnInit, because Run casts it.
 */
using TrialUI;

namespace Game.Events;

/// <summary>After a run in an event's trial: the score and what it came from, the level that it reached, and another try.</summary>
public sealed class HDTrialResultWindow : ScoredTrialResultWindow<HDTrialResultMainNode, HDTrialResultNode>
{
    private readonly TrialDataRoot trial;
    private AdsUtils ads = null!;

    /// <param name="trial">The event's trial.</param>
    public HDTrialResultWindow(SimpleRewardListConfig reward, Action callBack, TrialDataRoot trial)
        : base(reward, callBack, trial.config.energy, trial.trialHDData?.energyResource ?? Resource.TrialHDEnergy)
    {
        this.trial = trial;
        AddPackages("HDCommonUI");
    }

    protected override UIList RewardList => viewNode.rewardNode.rewardList1;

    private HDTrialStageObject Run => (HDTrialStageObject)stageObj!;

    /// <summary>
    /// A trial without a bound event fails the pattern too, so no retry is offered for it.
    /// </summary>
    protected override bool CanRetry => trial.trialHDData is { isOpen: true, canJoin: true };

    protected override void OnInit()
    {
        base.OnInit();
        ads = Scope.AddAds(AdsScene.SCENE_TRIALHD, playAdsResult);
        ads.adShow();
        Scope.On(viewNode.adsBtn.Clicked, onClickAdsBtn);
        if (trial.trialHDData is { } data)
            Scope.OnRunEnd(educationData, data, reloadRetryBtn);
        ShowScore();
        var panel = viewNode.rewardNode;
        panel.result.SelectedPage = reward.count > 0 ? "success" : "fail";
        panel.titleLabel.Text = LocalizedUtils.StringForKey(trial.trialHDData?.config.ResultTitle);
        viewNode.animeLabel.Text = LocalizedUtils.Format("-{0}<img src='{1}'  width=60 height=60 />入场次数", 1, TicketIcon);
        panel.progressNode.ShowLevel(Run);
        panel.progressNode.ShowScore(Run);
        panel.progressNode.titleLabel.Visible = panel.progressNode.perScoreLabel.Visible = panel.progressNode.scoreLabel.Visible = false;
    }

    protected override void reloadRetryBtn()
    {
        base.reloadRetryBtn();
        // A retry that is not allowed wins over everything else. Otherwise 0 tickets with an ad
        // left gives "ads", while 1 ticket, or 0 tickets with no ad left, gives "normal".
        viewNode.status.SelectedPage = !CanRetry ? "over" : Tickets < 1 && trial.energyAddData is { hasRemainAdsCount: true } ? "ads" : "normal";
        if (trial.energyAddData is { } breaks)
            viewNode.adsBtn.Text = LocalizedUtils.Format(" 继续挑战\n （{0}/{1}）", breaks.remainAdsCount, breaks.config.adsCount);
    }

    protected override void enterNextTrial()
    {
        educationData.CountEventDay(trial.trialHDData!);
        base.enterNextTrial();
    }

    private void ShowScore()
    {
        var panel = viewNode.rankNode;
        panel.bgLoader.Url = trial.trialHDData?.appearance.entryUrl ?? "";
        panel.scoreNewLabel.Visible = Run.newRecord;
        panel.scoreLabel.Text = Points(Run.currentHDTrialScore);
        panel.scoreLabel1.Text = Points(Run.startHDTrialScore);
        panel.scoreLabel2.Text = Points(Run.surviveHDTrialScore);
        panel.scoreLabel3.Text = Points(Run.attackHDTrialScore);
        Scope.Listen(Run.Board, it => it.currNoChangeEvent += () =>
        {
            if (it.curr.no > 0) // 0 once the event's run is settled, which may happen while he still looks
                ShowPlace();
        });
        // The listener reports only later changes, so the place is drawn once here. With status
        // None and no 12 it passes 12 to ShowRank; with another status, or without a board, it
        // passes 0.
        ShowPlace();

        // While a new record is on its way to the server, the player's place is not known.
        void ShowPlace() => ShowRank(
            panel.rankLabel, panel.rankDeltaLabel,
            Run.Board?.curr is { status: RankSelfDataStatus.None, no: var place } ? place : 0, Run.startRank);

        static string Points(double score) => ObjectConvert.toMPString(Math.Floor(score), 999);
    }

    private void onClickAdsBtn()
    {
        if (!Touchable || trial.energyAddData is not { hasRemainAdsCount: true } || !CanRetryOrTell())
            return;

        // Blocks a second tap while the ad plays; playAdsResult sets it back when the ad fails.
        Touchable = false;
        ads.btnEvent();
    }

    private void playAdsResult(bool result)
    {
        if (result)
        {
            // Use and addAdsCountByEnergyData wait for the suit to be chosen, so leaving that
            // choice does not spend the ad. They run before enterNextTrial, which goes on to start
            // the run.
            ads.Keep(); // he may still go back
            ChooseSuit(() =>
            {
                ads.Use();
                educationData.addAdsCountByEnergyData(trial.energyData!);
                enterNextTrial();
            });
        }
        else
        {
            Touchable = true;
        }
    }
}
