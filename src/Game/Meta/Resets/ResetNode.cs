/*
 * Draws the reset's card on the training page and handles its clicks. reload wires the buttons,
 * and once a battle object exists onAwakeOver subscribes to the data that can change the card.
 * Those events lead to reloadView for everything, or to reloadCooldownStatus or reloadAdsBtn for a
 * part. The pages chosen there are also the state that clicks go by: onClickBtn branches on
 * btn.status, while SkipsAll and playAdsResult read btn.vip. A new page name must therefore be
 * handled on both sides.
 */
using EducationUI;

namespace TrainingUI;

/// <summary>
/// The reset's card on the training page: the reward, and a button that opens the reset or shortens its cooldown.
/// </summary>
public partial class ResetNode
{
    /// <summary>Seconds by which a tea break shortens the cooldown.</summary>
    private const int JumpTime = 300;

    /// <summary>
    /// Up to this many reward cells keep scale 1; ShowReward shrinks the row beyond it.
    /// </summary>
    private const int CellsAtFullSize = 5;

    private EducationNode educationNode = null!;
    private AdsUtils adsUtils = null!;
    private RedPointObj redPointObj = null!;
    /// <summary>
    /// Filled by reloadView and empty until then. reloadCooldownStatus hides the card while it has
    /// no entries.
    /// </summary>
    private SimpleRewardListConfig resetReward = [];

    private EducationData educationData => educationNode.mainData;

    private UnlockSystemData unlockData => educationData.unlockSystemDataRoot.resetUnlockData;

    private EnergyData Charges => educationData.energyDataRoot.resetEnergyData!;

    /// <summary>Whether the player has bought the right to skip the whole cooldown.</summary>
    private bool SkipsAll => btn.vip.SelectedPage is "NoAds" or "NoAdsByTime";

    /// <summary>
    /// Must run before anything else here, since it sets the fields that the handlers read.
    /// </summary>
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        adsUtils = Scope.AddAds(AdsScene.SCENE_RESET_COOLDOWN, playAdsResult);
        btn.Clicked.Add(onClickBtn);
        infoBtn.Clicked.Add(onClickInfoBtn);
        energyNode.reload(educationNode, Charges, hadClickEffect: true);
        redPointObj = Scope.BindBadge(RedPointKey.Reset, isRedPoint);
        Scope.Listen(educationNode.uiNode, it => it.tabChangeEvent += onEduTabChange);
        // onAwakeOver reads the battle object, so without one it has to wait for the main battle's
        // start to end.
        if (educationNode.battleObject != null)
            onAwakeOver();
        else
            Scope.Fresh("start").Listen(educationNode, it => it.startMainBattleEndEvent += onAwakeOver);
    }

    private void onAwakeOver()
    {
        // Ends the wait set up in reload. Otherwise a later startMainBattleEndEvent would run this
        // method again and subscribe every handler twice.
        Scope.Drop("start");
        Scope.Listen(educationData.vipDataRoot, it => it.upgradeEvent += reloadAdsBtn);
        Scope.Listen(educationNode.battleObject, it => it.wavePrepareEvent += reloadView);
        Scope.Listen(educationNode.battleObject.battleStatusObject, it => it.statusChangeEvent += _ => reloadCooldownStatus());
        Scope.Listen(educationData, it =>
        {
            it.resetEndEvent += reloadView;
            it.addPropEvent += _ => reloadView();
            it.removePropEvent += _ => reloadView();
        });
        Scope.Listen(educationData.propDataRoot, it =>
        {
            it.resetNoAdsByTimeStatusChangeEvent += reloadView;
            it.noAdsByTimeStatusChangeEvent += reloadView;
        });
        Scope.Listen(educationData.resetData, it =>
        {
            it.updateEvent += _ => reloadCooldownStatus();
            it.statusChangeEvent += reloadCooldownStatus;
        });
        Scope.Listen(Charges.basic, it =>
        {
            it.onChangeCountEvent += reloadView;
            it.onRefreshUpdateEvent += reloadCooldownStatus;
        });
        Scope.BindUnlock(unlockData, _ => reloadView());
    }

    private void onEduTabChange(EduTab before, EduTab next)
    {
        // The card counts as seen when the player leaves the training tab, not when he enters it,
        // so the badge can stay while he looks. Changes between two other tabs do nothing.
        if (next == EduTab.Training)
            reloadView(); // bonuses may have been gained on another tab
        else if (before == EduTab.Training)
            View();
    }

    private void View()
    {
        if (redPointObj.isRedPoint)
            educationData.viewReset();
    }

    /// <summary>
    /// The order matters: ShowReward and reloadCooldownStatus read resetReward, and the cooldown
    /// text asks SkipsAll, which depends on the page that reloadAdsBtn sets.
    /// </summary>
    private void reloadView()
    {
        // Stages count from 0 but are shown from 1, so a best stage of 9 in this run reads as 10.
        // The unlock stage below gets the same + 1.
        var reached = educationData.chapterData!.maxStageOfCurRun + 1;
        isLocked.SelectedIndex = unlockData.isUnlock ? 0 : 1;
        lockedLabel.Text = LocalizedUtils.Format("达到[color=#FF7A00]{0}[/color]/{1}关即可解锁领悟!", reached, unlockData.config.stage + 1);
        stageLabel.Text = LocalizedUtils.Format("{0}关", reached);
        resetReward = educationData.NextResetReward;
        ShowReward();
        reloadAdsBtn();
        reloadCooldownStatus();
    }

    /// <summary>More cells become smaller, since the button covers what lies further right.</summary>
    private void ShowReward()
    {
        // Eight cells give 5 / 8 = 0.625, three give 1, and Math.Max keeps an empty list from
        // dividing by zero. The width grows as the scale falls, so the row covers the same space
        // on screen: 500 wide at scale 1 becomes 800 at 0.625. Multiplying by the old scale first
        // keeps repeated calls from adding up.
        var scale = Math.Min(1, (float)CellsAtFullSize / Math.Max(1, resetReward.count));
        (rewardList.Width, rewardList.Scale) = (rewardList.Width * rewardList.Scale.X / scale, new Vector2(scale));
        rewardList.Fill(resetReward.rewardList, (ResetRewardCellNode cell, SimpleRewardConfig entry) => cell.reload(entry));
    }

    /// <summary>
    /// The first right that applies wins: the reset's own lasting one, then either timed one, then
    /// the general isNoAds. Only the first two branches satisfy SkipsAll; index 0 means that the
    /// player has none of these rights.
    /// </summary>
    private void reloadAdsBtn()
    {
        if (educationData.resetNoAds)
            btn.vip.SelectedPage = "NoAds";
        else if (educationData.resetNoAdsByTime || educationData.noAdsByTime)
            btn.vip.SelectedPage = "NoAdsByTime";
        else
            btn.vip.SelectedIndex = educationData.isNoAds ? 1 : 0;
    }

    /// <summary>
    /// Picks one state by priority: a running reset, then a missing charge, then the cooldown. With
    /// no charge and 200 seconds of cooldown left the state is "noEnergy", so a click explains the
    /// shortage instead of shortening the cooldown.
    /// </summary>
    private void reloadCooldownStatus()
    {
        var isRunning = educationNode.battleObject is { inReset: true };
        var state = isRunning ? "normal"
            : Charges.basic.currentShowCount < 1 ? "noEnergy"
            : educationData.resetData.inResetCooldown ? "cooldown"
            : "normal";
        // Only the cooldown needs network time, so a missing clock is no error in the other
        // states.
        var lacksClock = state == "cooldown" && !NTPManager.Instance.isEffective;

        status.SelectedPage = resetReward.count == 0 ? "hide" : state;
        // The lock outranks each other state on the button, and "cooldown" becomes the page "ads",
        // the name onClickBtn looks for.
        btn.status.SelectedPage = !unlockData.isUnlock ? "locked" : state == "cooldown" ? "ads" : state;
        energyNode.Visible = state != "noEnergy";
        isError.SelectedIndex = isRunning || lacksClock ? 1 : 0;
        if (isRunning)
            errorBtn.Text = LocalizedUtils.StringForKey("领悟中");
        else if (lacksClock)
            errorBtn.Text = LocalizedUtils.StringForKey("无法获取网络时间\n请检查网络连接");
        else if (state == "noEnergy")
            btn.timeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(Charges.basic.refreshRemainTime);
        else if (state == "cooldown")
            ShowCooldown(educationData.resetData.remainCooldown);
    }

    /// <summary>
    /// Below 300 seconds one tea break covers the rest, so 299 already reads as an immediate skip,
    /// while 300 still names the amount.
    /// </summary>
    private void ShowCooldown(int seconds)
    {
        btn.adsTitle.Text = SkipsAll || seconds < JumpTime
            ? LocalizedUtils.StringForKey("立即跳过")
            : LocalizedUtils.Format("跳过{0}", DateTimeFormatter.Default.GetFormatString(JumpTime));
        btn.timeLabel.Text = LocalizedUtils.Format("{0}后可领悟", DateTimeFormatter.Default1Unit.GetFormatString(seconds));
    }

    /// <summary>
    /// Goes by the page last drawn, not by fresh data, so the player gets what the button showed.
    /// The guide hears of the click first, even if the reset is still locked.
    /// </summary>
    private void onClickBtn()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickResetWindowBtnNotification);
        GuideDataHandler.PostNotification(GuideNotification.Guide4CheckNotification);
        if (!unlockData.IsOpenOrTell())
            return;

        if (btn.status.SelectedPage == "noEnergy")
            educationNode.ResourceNotEnough(Resource.ResetEnergy);
        else if (btn.status.SelectedPage == "ads")
            resetAdsEvent();
        else if (!educationNode.battleObject.isNormalBattle)
            Toast.Show("在试炼中无法领悟");
        else
        {
            PopupManager.Instance.ShowWindow(new ResetWindow());
            View();
        }
    }

    /// <summary>
    /// Without the right to skip, this only starts the tea break, and the cooldown changes later in
    /// playAdsResult. With it, the success is reported at once and the whole remaining cooldown
    /// goes, not just 300 seconds.
    /// </summary>
    private void resetAdsEvent()
    {
        if (!SkipsAll)
        {
            adsUtils.btnEvent();
            return;
        }

        educationData.playAdsSucc(adsUtils.adScene);
        educationData.decreaseResetCooldown(educationData.resetData.remainCooldown);
    }

    /// <summary>
    /// Called back by adsUtils; a failed break changes nothing. The 300 seconds are the same for
    /// everyone, but only on vip index 0 does it count as a viewed ad and can a pack be offered.
    /// </summary>
    private void playAdsResult(bool result)
    {
        if (!result)
            return;

        var tookBreak = btn.vip.SelectedIndex == 0;
        educationData.decreaseResetCooldown(JumpTime, viewAds: tookBreak);
        if (tookBreak && educationData.resetData.canPopPack)
            educationNode.OfferPack(educationData.storeDataRoot.lwstPack);
    }

    private void onClickInfoBtn()
    {
        // Only read in the texts for a reset that gives inner force.
        var next = EducationData.InternalForceRewardsObj.getNextObj(educationData.chapterData!.maxStage + 1)!;
        var refill = educationData.energyBasicData(Energy.Reset)!.RefillText;
        var givesForce = educationData.NextResetGivesForce;
        string[] rules =
        [
            givesForce
                ? LocalizedUtils.Format("1.花费体力领悟可以获得天赋点、金币、内力，体力{0}", refill)
                : LocalizedUtils.Format("1.花费体力领悟可以获得天赋点、金币，体力{0}", refill),
            givesForce
                ? LocalizedUtils.Format(
                    "2.领悟前关卡进度越高，该次领悟获得的金币和内力奖励越多。通过{0}关后，每次领悟可以获得{1}内力",
                    next.beginLevel,
                    ObjectConvert.toMPString(educationData.getResetInternalForceReward(next.beginLevel)))
                : LocalizedUtils.Format(
                    "2.领悟前关卡进度越高，该次领悟获得的金币越多。从第{0}次领悟起，还有内力",
                    educationData.unlockSystemDataRoot.mindUnlockData.config.count),
            LocalizedUtils.StringForKey("3.领悟后将回到第1关，通过速通可以快速回到最佳关卡进度"),
            LocalizedUtils.StringForKey("4.每次领悟后需要冷却才可进行下次领悟"),
        ];
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(
                LocalizedUtils.StringForKey("系统规则"), string.Join('\n', rules), SimpleAlertWindowType.NoBtn)
            {
                alignType = Align.Left,
            });
    }
}
