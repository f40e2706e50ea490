/*
 * Shows a ReviveObject's offer and turns clicks into its answer. OnInit fixes the price, lays out
 * the buttons by revive type and starts the countdown, which runs through updateTime every frame.
 * Paying by gems or ad ends in GoOn, while running out of time makes the ReviveObject decline by
 * itself; either way End closes the window. The pauseTime flag on the ReviveObject stops the clock
 * and blocks both buttons during an ad or a shop visit.
 */
using ReviveUI;

namespace Game.Meta;

/// <summary>Ten seconds to buy a life or time with gems or a tea break. A tap beside the buttons skips a second.</summary>
public sealed class ReviveWindow(ReviveObject reviveObj) : BattleWindow<ReviveMainNode, ReviveNode>
{
    private const string PriceLine = "<img src='ui://CommonUI/GemIcon' width=85 height=85 />{0} [color=#ffffff]{1}[/color]";

    private AdsUtils? adsUtils;
    private double reviveGemCost;
    /// <summary>
    /// No real second equals -1, so the first updateTimeLabel call fills in the label.
    /// </summary>
    private int shownSeconds = -1;

    public ReviveObject reviveObj { get; } = reviveObj;

    public override bool CanAppQuit => false;

    private bool AddsTime => reviveObj.reviveType == ReviveType.Limit;

    private bool gemEnough => educationData.checkResourceEnough(Resource.Gem, reviveGemCost);

    protected override void OnInit()
    {
        base.OnInit();
        var stage = educationNode.battleObject.stageObj;
        // Read once on opening: the label, the check and the charge all use this field, so the
        // player pays the price he was shown.
        reviveGemCost = AddsTime ? stage.limitReviveGemCost : stage.normalReviveGemCost;
        // A gem offer leaves adsUtils null, which the later uses allow for.
        if (reviveObj.reviveType != ReviveType.Gem)
            adsUtils = Scope.AddAds(AdsScene.SCENE_REVIVE, playAdsResult);
        if (reviveObj.reviveType is ReviveType.Ads or ReviveType.Gem)
            OfferInTrial();
        else
            OfferOnTheRoad();
        // Has to come after the offer methods, because they choose the hasAds page.
        if (viewNode.hasAds.SelectedPage == "YES")
            adsUtils?.adShow();

        viewNode.adsBtn.Clicked.Add(onClickAdsReviveBtn);
        viewNode.gemBtn.Clicked.Add(onClickGemReviveBtn);
        // A tap takes the same path as a frame of one second, so it can also use up the countdown
        // and close the window. While paused it has no effect on the time.
        viewNode.touchGraph.Clicked.Add(() => updateTime(1));
        Scope.BindResource(Resource.Gem, reloadResource);
        Scope.Fresh(reviveObj).EveryFrame(updateTime);
        updateTimeLabel();
    }

    protected override void OnRemovedFromStageEvent()
    {
        // An offer still open here was neither accepted nor declined, so it goes back to the
        // battle, which would otherwise be left waiting for an answer.
        if (HasMainScreen && reviveObj.IsOpen)
            educationNode.battleObject.TakeBack(reviveObj);
        base.OnRemovedFromStageEvent();
    }

    /// <summary>In trials there is only one way to pay.</summary>
    private void OfferInTrial()
    {
        var byTea = reviveObj.reviveType == ReviveType.Ads;
        viewNode.reviveType.SelectedPage = byTea ? "ads" : "gem";
        viewNode.hasAds.SelectedPage = byTea ? "YES" : "NO";
        viewNode.gemBtn.Visible = !byTea;
        ShowPrice(LocalizedUtils.StringForKey("复活"));
    }

    private void OfferOnTheRoad()
    {
        var today = educationData.reviveData;
        // The tally includes revivals paid with gems: with an ad allowance of 1, a single gem
        // revival today already hides the ad button.
        var hasAds = AddsTime
            ? today.curLimitReviveCount < today.config.adLimitReviveCountPerDay
            : today.curNormalReviveCount < today.config.adNormalReviveCountPerDay;
        viewNode.hasAds.SelectedPage = hasAds ? "YES" : "NO";
        viewNode.page.SelectedPage = AddsTime ? "limit" : "normal";
        viewNode.descLabel.Text = AddsTime
            ? LocalizedUtils.Format("今日推进关卡还剩余{0}/{1}次延时机会", today.remainLimitReviveCount, today.limitReviveCountPerDay)
            : LocalizedUtils.Format("今日推进关卡还剩余{0}/{1}次复活机会", today.remainNormalReviveCount, today.normalReviveCountPerDay);
        ShowPrice(AddsTime ? LocalizedUtils.StringForKey("立即延时") : LocalizedUtils.StringForKey("立即复活"));
    }

    private void ShowPrice(string action) =>
        viewNode.gemBtn.Text = LocalizedUtils.Format(PriceLine, ObjectConvert.toMPString(reviveGemCost), action);

    private void reloadResource()
    {
        viewNode.resourceLabel.Text = ObjectConvert.toMPString(educationData.totalShowGem);
        viewNode.gemBtn.isEnough.SelectedIndex = gemEnough ? 1 : 0;
    }

    private void updateTime(float dt)
    {
        // The update may decline the offer when time runs out, so IsOpen is read afterwards and
        // the window closes in the same call. It also closes if the battle leaves its revive
        // status.
        reviveObj.update(dt);
        updateTimeLabel();
        if (!reviveObj.IsOpen)
            End();
    }

    private void updateTimeLabel()
    {
        var left = Math.Max(0, ReviveObject.reviveDelay - reviveObj.currentReviveDelay);
        viewNode.timeRing.FillAmount = left / ReviveObject.reviveDelay;
        // Rounds to the nearest second: 9.6 left shows 10, 9.4 shows 9, and 0 already appears for
        // the last half second.
        var seconds = (int)MathF.Round(left);
        // Called every frame, so without this check the tick animation would restart each time
        // instead of once per second shown.
        if (seconds == shownSeconds)
            return;

        shownSeconds = seconds;
        viewNode.timeLabel.Text = $"{seconds}";
        viewNode.tickAni.Play();
    }

    private void onClickAdsReviveBtn()
    {
        if (reviveObj.pauseTime || adsUtils == null)
            return;

        reviveObj.pauseTime = true;
        adsUtils.btnEvent();
    }

    private void playAdsResult(bool result)
    {
        // Resumes whatever the result, or a failed ad would leave the clock stopped and both
        // buttons dead.
        Resume();
        // The battle may have moved on during the ad, so the offer must still be open.
        if (result && reviveObj.IsOpen)
            GoOn();
    }

    private void onClickGemReviveBtn()
    {
        if (reviveObj.pauseTime || !reviveObj.IsOpen)
            return;

        if (!gemEnough)
        {
            gotoGemStore();
            return;
        }

        educationData.costResource(Resource.Gem, reviveGemCost);
        GoOn();
    }

    /// <summary>Asks whether to open the shop for gems. The countdown is paused until the player is back.</summary>
    private void gotoGemStore()
    {
        reviveObj.pauseTime = true;
        var gems = Resource.getResourceName(Resource.Gem);
        var question = new SimpleAlertWindow(
            LocalizedUtils.Format("{0}不足", gems), LocalizedUtils.Format("{0}不足，是否前往商店购买?", gems), SimpleAlertWindowType.ConfirmBtn,
            gotoStoreEvent, Resume, okBtnTitle: LocalizedUtils.StringForKey("去购买"));
        PopupManager.Instance.ShowWindow(question);
    }

    /// <summary>
    /// Leaves the countdown paused and hands Resume to the store window, which restarts it.
    /// </summary>
    private void gotoStoreEvent() =>
        PopupManager.Instance.ShowWindow(new StoreWindow(educationData.storeDataRoot.resourceGemTabList!, Resource.Gem, Resume));

    private void Resume() => reviveObj.pauseTime = false;

    private void GoOn()
    {
        reviveObj.Accept();
        End();
    }

    private void End()
    {
        // Ends the frame updates that OnInit tied to reviveObj before the window closes.
        Scope.Drop(reviveObj);
        CloseBtnEvent();
    }
}
