/*
 * Shows the outcome of an arena run, reading score, kills and trial from the stage object that is
 * still present. OnInit fills three areas: the rank panel, the rewards with their sources, and the
 * text about the tier. The rank panel is filled again shortly after the server has accepted a
 * score. When the opening animation is complete, onAniComplete may offer one of two purchases.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>
/// The result of a run in the arena: score, place, tier and rewards, and the button for another run, which costs one ticket.
/// </summary>
/// <param name="chapterIndex">The tier in which the run began.</param>
/// <param name="callback">Called when the player leaves.</param>
public sealed class TrialResultWindow(SimpleRewardListConfig reward, int chapterIndex, Action callback)
    : ScoredTrialResultWindow<TrialResultMainNode, TrialResultNode>(reward, callback, Energy.PvpTrial, Resource.PvpTrialEnergy)
{
    public int pvpChapterIndex { get; } = chapterIndex;

    protected override UIList RewardList => viewNode.rewardNode.rewardList1;

    /// <summary>
    /// Another run is possible only while the trial's theme is still the current one.
    /// </summary>
    protected override bool CanRetry => educationData.IsCurrentArena(trialData.dataRoot);

    /// <summary>
    /// The cast requires an arena stage. trialData and the labels go through this property, so the
    /// window can't be used with another kind of stage.
    /// </summary>
    private PvpTrialStageObject Run => (PvpTrialStageObject)stageObj!;

    private TrialData trialData => Run.trialData;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(HttpUtils.Instance?.rankSetRequest, it => it.requestSuccEvent += _ => Scope.After(PvpTrialWindow.RankDelay, reloadRankNode));
        viewNode.rankNode.rankBtn.Clicked.Add(static () => PopupManager.Instance.ShowWindow(new RankWindow()));
        viewNode.result.SelectedPage = passed ? "success" : "fail";
        reloadRankNode();
        reloadReward();
        reloadLabel();
    }

    protected override void onAniComplete()
    {
        base.onAniComplete();

        // The two offers exclude each other: if the month pack is due, the first-payment offer is
        // skipped and its counter stays unchanged. Otherwise the counter is raised before the
        // offer appears.
        if (Run.needPopMonthPack)
            educationNode.OfferPack(educationData.storeDataRoot.monthPack2);
        if (Run.needPopMonthPack || !educationData.canTrialPopFirstPay())
            return;

        educationData.addTrialPopFirstPay();
        BattleObject.OfferFirstPay();
    }

    private void reloadRankNode()
    {
        var panel = viewNode.rankNode;
        // While the ranking request is in the Send state, the stored place may be outdated, so 0
        // is passed instead. Missing rank data gives 0 too.
        var rank = HttpUtils.Instance?.rankGetRequest.status == HttpStatus.Send ? 0 : educationData.rankData?.curr.no ?? 0;
        panel.scoreNewLabel.Visible = Run.newRecord;
        panel.stageLabel.Text =
            LocalizedUtils.Format("{0}秒内击杀{1}/{2}个boss", trialData.config.timeLimit, Run.killFoeCount, trialData.config.stage.Count);
        panel.scoreLabel.Text = LocalizedUtils.Format("{0:0}", Run.totalPvpScore);
        ShowRank(panel.rankLabel, panel.rankDeltaLabel, rank, Run.startRank);
    }

    private void reloadReward()
    {
        var panel = viewNode.rewardNode;
        panel.result.SelectedPage = reward.count > 0 ? "success" : "fail";
        // Merges the sources of all rewards, drops duplicates and groups them by type. A reward
        // without sources adds nothing, and a type that doesn't occur gives an empty group, so the
        // Mind label can be filled without a check.
        var sources = reward.SelectMany(static one => one.sources ?? []).Distinct().ToLookup(static source => source.type);
        panel.sourceLabel.reload([.. sources[SimpleRewardSourceType.Mind]]);
        panel.hadMindSource.SelectedIndex = sources.Contains(SimpleRewardSourceType.Mind) ? 1 : 0;
        if (!sources.Contains(SimpleRewardSourceType.Vip))
            return;

        panel.hadVipSource.SelectedIndex = 1;
        panel.vipLabel.reload(educationNode, () => new VipInfoWindow(sources[SimpleRewardSourceType.Vip].ToList()));
    }

    private void reloadLabel()
    {
        var (panel, root) = (viewNode.rewardNode, trialData.dataRoot);
        // Without a tier, both the text and the progress bar keep their state.
        if (root.pvpTierCon is not { } tier)
            return;

        // The first matching case wins. A score that doesn't count comes before everything else,
        // and the top tier comes before success, so a run that passes there gets the text for the
        // highest tier and not the one about entering a tier.
        panel.titleLabel.Text = !Run.needStatPvpScore ? LocalizedUtils.StringForKey(PvpTrialStageObject.PeriodOver)
            : tier.next == null ? LocalizedUtils.StringForKey("已达到最高段位，继续挑战自我吧～")
            : passed ? LocalizedUtils.Format("达到{0}分,进入{1}", tier.min, LocalizedUtils.StringForKey(tier.name))
            : LocalizedUtils.StringForKey("未能进入下个段位，再接再厉~");
        panel.progressNode.reload(educationNode, root, Run.totalPvpScore, root.pvpScore);
        panel.progressNode.titleLabel.Visible = false;
    }
}
