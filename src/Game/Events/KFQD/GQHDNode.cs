namespace GQHDUI;

/// <summary>The board of lots, the buttons that draw one, and the rewards for the total.</summary>
public sealed partial class GQHDNode : EventPage<KFQDData>
{
    private const int Hops = 5;

    /// <summary>Fill of the bar, from 0 to 1, at 0 draws and at each stage.</summary>
    private static readonly float[] barValueList = [0, 0.15f, 0.4f, 0.6f, 0.8f, 1];

    private bool isDrawing;

    private BoolSettingSingleData Skips => educationData.settingData.skipKFQD2Anim;

    private IEnumerable<(GQHDRewardNode Cell, KFQDRewardData Lot)> Lots => Children.OfType<GQHDRewardNode>().Zip(Event.rewardList);

    /// <summary>Fill of the bar for a total of draws, from 0 to 100.</summary>
    public static float BarValue(int total, IEnumerable<int> stageCounts)
    {
        int[] points = [0, .. stageCounts.Take(barValueList.Length - 1)];
        var next = Array.FindIndex(points, point => total < point);
        if (next < 1)
            return 100;

        var share = (float)(total - points[next - 1]) / (points[next] - points[next - 1]);
        return 100 * float.Lerp(barValueList[next - 1], barValueList[next], share);
    }

    protected override void Show()
    {
        var (tea, extension) = (Scope.AddAds(AdsScene.SCENE_GQHD, playAdsResult), Scope.AddAds(AdsScene.SCENE_GQHD_ADD, playAdsResult));
        tea.adShow();
        extension.adShow();
        Scope.On(freeBtn.Clicked, () =>
        {
            if (!isDrawing && Event.remainFreeCount > 0)
                claimKFQDReward(byFree: true);
        });
        Scope.On(adsBtn.Clicked, () =>
        {
            if (!isDrawing && Event.canClaim)
                (Event.remainAdsCount > 0 ? tea : extension).btnEvent();
        });
        skipBtn.Selected = Skips.value;
        Scope.On(skipBtn.Clicked, () =>
        {
            Skips.setValue(!Skips.value);
            educationData.saveSettingData();
        });
        foreach (var (cell, stage) in Children.OfType<GQHDStageProgressNode>().Zip(Event.stageList))
            cell.reload(educationNode, Event, stage);
        Scope.Listen(Event, it => it.resetAction += _ => reloadView());
        reloadView();
    }

    private void reloadView()
    {
        var (free, teas) = (Event.remainFreeCount, Event.remainAdsCount);
        status.SelectedPage = free > 0 ? "free" : teas > 0 ? "ads" : Event.canClaim ? "special" : "claimed";
        doneLabel.Text = LocalizedUtils.StringForKey(
            Event.openData is { IsLastDay: true } ? "签求完了，签筒也该收了" : "今天的签求完了，明天请早");
        freeBtn.Text = LocalizedUtils.Format("求签 {0}/{1}", free, Event.config.freeCountByDay);
        adsBtn.Text = teas > 0
            ? LocalizedUtils.Format("再求一签({0}/{1})", teas, Event.config.adsCountByDay)
            : LocalizedUtils.StringForKey("补一次次数");
        timeLabel.Visible = Event.CountsDays; // otherwise the countdown in the window's head applies
        timeLabel.Text = LocalizedUtils.Format("[color=#FFAD00]再参与{0}天[/color]后结束", Event.remainDay);
        countLabel.Text = LocalizedUtils.Format("{0}次", Event.totalCount);
        bar.Width = barTrough.Width * BarValue(Event.totalCount, Event.stageList.Select(static stage => stage.config.count)) / 100;
        foreach (var (cell, lot) in Lots)
        {
            cell.node.reload(educationData.getKFQDRewardList(lot));
            cell.node.hideBg.SelectedIndex = lot.config.hideBg ? 1 : 0;
            cell.isClaimed.SelectedIndex = lot.claim ? 1 : 0;
        }
    }

    private void playAdsResult(bool isWatched)
    {
        if (!isWatched || !Event.canClaim)
            return;

        if (Event.remainAdsCount > 0)
        {
            claimKFQDReward(byFree: false);
            return;
        }

        educationData.addKFQDCount(byFree: false, Event, null);
        reloadView();
    }

    private void claimKFQDReward(bool byFree)
    {
        if (educationData.getKFQDRewardData(Event) is not { } lot)
            return;

        educationData.addKFQDCount(byFree, Event, lot);
        var realReward = educationData.GiveOfEvent(Event, educationData.getKFQDRewardList(lot));
        var result = educationNode.Keep(new RewardWindow(realReward) { adsType = lot.config.canDouble ? RewardAdsType.GQHDAds : 0 });
        if (Skips.value)
            Finish();
        else
            Hop(lot, Finish);

        void Finish()
        {
            PopupManager.Instance.ShowWindow(result);
            reloadView();
        }
    }

    /// <summary>A light hops over lots that are left, ever slower, and stops on the one that was drawn.</summary>
    private void Hop(KFQDRewardData drawn, Action done)
    {
        var left = Lots.Where(static it => !it.Lot.claim).Select(static it => it.Cell).ToList();
        left.shuffle();
        var way = left.Take(Hops).Concat(Lots.Where(it => it.Lot == drawn).Select(static it => it.Cell));
        SetDrawing(true);
        shakeAni.Play();
        HoppingLight.Run(this, way.Select(static cell => cell.isSelected), () =>
        {
            SetDrawing(false);
            done();
        });
    }

    private void SetDrawing(bool value) => isDrawing = freeBtn.Greyed = adsBtn.Greyed = value;
}
