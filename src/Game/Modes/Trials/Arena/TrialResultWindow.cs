using CommonUI;
using TrialUI;

namespace Game.Modes;

/// <summary>After a run in the arena: score, place, tier and rewards, and another try for one ticket.</summary>
/// <param name="chapterIndex">The tier in which the run began.</param>
/// <param name="callback">The player goes back.</param>
public sealed class TrialResultWindow(SimpleRewardListConfig reward, int chapterIndex, Action callback)
    : BattleWindow<TrialResultMainNode, TrialResultNode>, ITrialResultWindow
{
    /// <summary>The board takes the server's answer first.</summary>
    private const float RankDelay = 0.1f;

    /// <summary>Without the score, which has a panel of its own.</summary>
    public SimpleRewardListConfig reward { get; } =
        [.. reward.Where(static one => one is not { rewardType: SimpleRewardType.Resource, rewardId: Resource.PvpScore })];

    public int pvpChapterIndex { get; } = chapterIndex;

    public Action? callBack2 { get; set; }

    public bool passed { get; set; }

    public TrialStageObject? stageObj { get; set; }

    private PvpTrialStageObject Run => (PvpTrialStageObject)stageObj!;

    private TrialData trialData => Run.trialData;

    private int Tickets => educationData.totalEnergy(Energy.PvpTrial);

    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        Touchable = false;
        var list = viewNode.rewardNode.rewardList1;
        foreach (var cell in Enumerable.Range(0, list.ItemCount).Select(list.GetItem).OfType<ItemNode>())
        {
            if (cell.rewardCfg is { rewardType: SimpleRewardType.Resource })
                educationNode.runResourceCollectAnimation(cell);
        }

        callback();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(HttpUtils.Instance?.rankSetRequest, it => it.requestSuccEvent += _ => Scope.After(RankDelay, reloadRankNode));
        Scope.Listen(educationData.energyBasicData(Energy.PvpTrial), it => it.onChangeCountEvent += reloadRetryBtn);
        viewNode.touchGraph.Clicked.Add(CloseBtnEvent);
        viewNode.quitBtn.Clicked.Add(CloseBtnEvent);
        viewNode.retryBtn.Clicked.Add(onClickRetryBtn);
        viewNode.retryBtn.Icon = Resource.getResourceIcon(Resource.PvpTrialEnergy);
        viewNode.rankNode.rankBtn.Clicked.Add(onClickRankBtn);
        viewNode.result.SelectedPage = passed ? "success" : "fail";
        Clicked.Add(onClickAction);
        reloadRankNode();
        reloadReward();
        reloadLabel();
        reloadRetryBtn();
    }

    protected override void DoShowAnimation()
    {
        Backdrop.Set(0);
        viewNode.Touchable = false;
        viewNode.trialPopAni.TimeScale = 1.3f;
        viewNode.trialPopAni.SetHook("showModal", () => Backdrop.FadeTo(BackgroundAlpha, 7 / 30f));
        viewNode.trialPopAni.Play(onAniComplete);
        OnShown();
    }

    private static void onClickRankBtn() => PopupManager.Instance.ShowWindow(new RankWindow());

    private void onClickAction() => viewNode.trialPopAni.TimeScale = 3;

    private void onAniComplete()
    {
        viewNode.Touchable = true;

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
        var rank = HttpUtils.Instance?.rankGetRequest.status == HttpStatus.Send ? 0 : educationData.rankData?.curr.no ?? 0;
        var climbed = rank > 0 && Run.startRank > 0 ? Run.startRank - rank : 0;
        panel.scoreNewLabel.Visible = Run.newRecord;
        panel.stageLabel.Text =
            LocalizedUtils.Format("{0}秒内击杀{1}/{2}个boss", trialData.config.timeLimit, Run.killFoeCount, trialData.config.stage.Count);
        panel.scoreLabel.Text = LocalizedUtils.Format("{0:0}", Run.totalPvpScore);
        panel.rankLabel.Text = rank > 0 ? $"{rank}" : LocalizedUtils.StringForKey("获取中..");
        panel.rankDeltaLabel.Visible = climbed > 0;
        panel.rankDeltaLabel.Text = LocalizedUtils.Format("(<img src='ui://TrialUI/upArrow' />{0})", climbed);
    }

    private void reloadReward()
    {
        var panel = viewNode.rewardNode;
        panel.rewardList1.Fill(reward, static (ItemNode cell, SimpleRewardConfig one) => cell.reload(one));
        panel.result.SelectedPage = reward.count > 0 ? "success" : "fail";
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
        if (root.pvpTierCon is not { } tier)
            return;

        panel.titleLabel.Text = tier.next == null ? LocalizedUtils.StringForKey("已达到最高段位，继续挑战自我吧～")
            : passed ? LocalizedUtils.Format("达到{0}分,进入{1}", tier.min, LocalizedUtils.StringForKey(tier.name))
            : LocalizedUtils.StringForKey("未能进入下个段位，再接再厉~");
        panel.progressNode.reload(educationNode, root, Run.totalPvpScore, root.pvpScore);
    }

    private void reloadRetryBtn()
    {
        viewNode.retryBtn.countLabel.Text = $"{Tickets}/1";
        viewNode.retryBtn.isEnough.SelectedIndex = Tickets > 0 ? 1 : 0;
    }

    private void onClickRetryBtn()
    {
        if (!Touchable)
            return;

        if (Tickets < 1)
        {
            educationNode.ResourceNotEnough(Resource.PvpTrialEnergy);
            return;
        }

        Touchable = false;
        educationNode.tryShowTrialSuitChoose(trialData, continueRetryAfterSuitChoose, () => Touchable = true);
    }

    private void continueRetryAfterSuitChoose(bool hadChooseSuit)
    {
        educationData.costEnergy(Energy.PvpTrial, 1);
        viewNode.clickAni.Play(enterNextTrial);
    }

    private void enterNextTrial()
    {
        ClosePopupWindow(CheckPopup);
        callBack2?.Invoke();
    }
}
