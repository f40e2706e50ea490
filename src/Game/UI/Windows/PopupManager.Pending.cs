using EducationUI;
using Engine.Window;
using Option = Game.UI.PopupNodeOption;

namespace Game.UI;

/// <summary>
/// Windows that wait until the player is on the main screen without other windows. They open one at a time, the most urgent first. Only the news
/// that he has logged in elsewhere waits for nothing.
/// </summary>
public sealed partial class PopupManager
{
    /// <summary>Seconds without a touch after which the player counts as gone. Nobody reads a line for so long.</summary>
    public const double Absence = 120;

    private Option _popOption;
    private AnimationOption _aniOption;

    // Created with the news that they show, and opened in their turn.
    public RankGetRewardWindow? rankGetRewardWindow;
    public ClanTrialGetRewardWindow? clanTrialGetRewardWindow;
    public RewardWindow? showMindRewardWindow;
    public RewardWindow? patronWindow;
    public StickerCompleteWindow? stickerCompleteWindow;
    public LevelUpRewardWindow? levelUpWindow;

    public void AddPopupOption(Option popOption) => _popOption |= popOption;

    public void RemovePopupOption(Option popOption) => _popOption &= ~popOption;

    public bool HadPopupOption(Option popOption) => (_popOption & popOption) != 0;

    public void clearOption()
    {
        _popOption = Option.None;
        _aniOption = AnimationOption.None;
        Window?[] kept =
            [rankGetRewardWindow, clanTrialGetRewardWindow, showMindRewardWindow, patronWindow, stickerCompleteWindow, levelUpWindow];
        foreach (var window in kept)
            window?.Dispose();
        (rankGetRewardWindow, clanTrialGetRewardWindow, showMindRewardWindow) = (null, null, null);
        (patronWindow, stickerCompleteWindow, levelUpWindow) = (null, null, null);
    }

    /// <summary>Whether nobody looks at the game. A window that opened now might stop the fight for the whole night.</summary>
    public static bool IsPlayerGone => Input.IdleSeconds > Absence;

    /// <summary>Whether the player is on the main screen, and nothing there has his attention.</summary>
    public bool PlayerHasTime => !IsPlayerGone
        && Global.Instance.IsEduScene() && UIRoot.Instance.TopWindow == null && !GuideDataHandler.Instance.IsGuiding
        && EducationNode.Instance is { inStoreAni: false, inRewardToast: false, isNextTrial: false } main
        && main.battleObject is not { inReset: true }
        && main.powerSavingObject is not { isShown: true }; // the player isn't looking: the battle would pause until he closes the window

    /// <summary>Opens the next one, if the player has time for it now.</summary>
    /// <param name="closePopupTriggerGuide">Lets the tutorial continue if there is none.</param>
    public void TriggerPopupOption(bool closePopupTriggerGuide = true)
    {
        if (Global.Instance.IsEduScene() && Take(Option.AccountOffline))
            StopForOtherLogin();
        else if (PlayerHasTime && !ShowNext())
            BackHomeNotification(closePopupTriggerGuide);
    }

    /// <summary>Opens the first waiting window by priority. Each is removed from the queue, whether there is something to show or not.</summary>
    /// <returns>Whether there was one.</returns>
    public bool ShowNext() => EducationNode.Instance is { } main && ShowNext(main, main.mainData);

    public void BackHomeNotification(bool closePopupTriggerGuide = true)
    {
        if (closePopupTriggerGuide)
            NotificationCenter.Default.Post("BackHomeGuideCheckNotification", null, null);
    }

    public bool GotoNotificationLink()
    {
        RemovePopupOption(Option.NotificationLink);
        return false;
    }

    public void AddAnimation(AnimationOption option) => _aniOption |= option;

    public void TriggerAniOption() { }

    public void CheckPopupOption(bool initGame = true) { }

    private bool ShowNext(EducationNode main, EducationData data) =>
        (Take(Option.MaintainWindow)
            && Open(new MaintainWindow(Global.Instance.displayTitle, Global.Instance.displayContent, Global.Instance.endTime)))
        || (Take(Option.UpgradeVersionWindow) && AskToLogInAgain("最新版本已更新，请重新登录！"))
        || (HadPopupOption(Option.URLScheme) && GotoURLScheme())
        || (Take(Option.NotificationLink) && GotoNotificationLink())
        || (main.inBattleScene && Take(Option.BindRemindWindow) && Open(new BindRemindWindow()))
        || (main.inNormalBattle && Take(Option.RateShow) && Open(new RateWindow()))
        || (Take(Option.RankGetRewardWindow) && OpenKept(ref rankGetRewardWindow))
        || (Take(Option.ClanTrialGetRewardWindow)
            && data.clanData.curr.status == ClanTrialSelfDataStatus.NeedClaimReward // else he has left the clan meanwhile
            && OpenKept(ref clanTrialGetRewardWindow))
        || (Take(Option.RaceHDRankGetRewardWindow)
            && data.raceHDDataRoot?.dataList.Find(race => race.prev.status == RaceHDRankStatus.Close) is { } ended
            && Open(new RaceHDRankGetRewardWindow(ended)))
        || (Take(Option.OfflineWindow) && Open(new OfflineRewardWindow()))
        || (IsNormalBattle(main) && Take(Option.ClanMemberTaskRewardWindow) && ShowClanTaskReward(main))
        || (Take(Option.ShowMindRewardWindow) && OpenKept(ref showMindRewardWindow))
        || (Take(Option.PatronWindow) && OpenKept(ref patronWindow))
        || (Take(Option.StickerCompleteWindow) && OpenKept(ref stickerCompleteWindow))
        || (Take(Option.HdWindow) && Open(new HDListWindow { CameByItself = true }))
        || (Take(Option.SignInWindow) && Open(new SignInWindow { CameByItself = true }))
        || (Take(Option.RaceHDRankWindow)
            && data.raceHDDataRoot?.dataList.Find(race => race.curr.status == RaceHDRankStatus.Normal) is { } running
            && Open(new RaceHDWindow(running)))
        || (Take(Option.ShowMailWindow) && Open(new MailWindow()))
        || (Take(Option.BountyWindow) && Open(new BountyWindow { CameByItself = true }))
        || (Take(Option.ReBindWindow) && OfferToBindAccount(main))
        || (main.inNormalBattle && Take(Option.ContinueBattleWindow) && main.checkContinueBattle())
        || (Take(Option.LevelUpWindow) && OpenKept(ref levelUpWindow))
        || (IsNormalBattle(main) && Take(Option.FirstPayWindow) && ShowFirstOffer(data))
        || (Take(Option.PackPushWindow) && ShowOffers(data))
        || (Take(Option.BeginnersPackWindow) && Open(new BeginnersPackWindow()));

    private static bool IsNormalBattle(EducationNode main) => main.battleObject is { isNormalBattle: true };

    private bool Take(Option option)
    {
        var waited = HadPopupOption(option);
        RemovePopupOption(option);
        return waited;
    }

    private bool Open(Window window)
    {
        ShowWindow(window);
        return true;
    }

    private bool OpenKept<T>(ref T? kept) where T : Window
    {
        var window = kept;
        kept = null;
        return window != null && Open(window);
    }

    private bool AskToLogInAgain(string reason) => Open(new BattleAlertWindow(
        LocalizedUtils.StringForKey("提示"), LocalizedUtils.StringForKey(reason), SimpleAlertWindowType.OnlyOkBtn, ReloadLoadingScene,
        okBtnTitle: LocalizedUtils.StringForKey("重新登录")));

    /// <summary>Stops the game over everything that is open, since what the player does from now on is lost.</summary>
    private void StopForOtherLogin()
    {
        GuideDataHandler.Instance.currentGuideData?.Leave(); // the tutorial lies over all windows, and so does the dark screen
        AskToLogInAgain("该账号已在其他设备上登录");
        EducationNode.Instance?.powerSavingObject?.wakeUp();
    }

    private bool OfferToBindAccount(EducationNode main) => Open(new SimpleAlertWindow(
        LocalizedUtils.StringForKey("账号绑定提示"), LocalizedUtils.StringForKey("您有一份已存在的数据，建议立即前往绑定"),
        SimpleAlertWindowType.CloseBtn, main.gotoBindAccount, okBtnTitle: LocalizedUtils.StringForKey("前往绑定")));

    private static bool ShowClanTaskReward(EducationNode main)
    {
        main.showClanMemberTaskRewardWindowNow();
        return true;
    }

    // If the offer is disabled for this player, nothing else opens in its place.
    private bool ShowFirstOffer(EducationData data) => data.isChannelForbidden("ftp") || Open(new FirstPayWindow());

    private bool ShowOffers(EducationData data)
    {
        var offers = data.storeDataRoot.educationPackDataList;
        var open = offers.FindAll(offer => !offer.cost.limit.inCooldown);
        if (open.Count > 1)
            Open(new PackPushWindow2(offers));
        else if (open.Count == 1)
            Open(new PackPushWindow(open[0]));
        return true;
    }
}
