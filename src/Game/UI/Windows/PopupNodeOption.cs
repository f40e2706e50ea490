namespace Game.UI;

/// <summary>Windows that wait until the player has time for them. <see cref="PopupManager"/> has their order.</summary>
[Flags]
public enum PopupNodeOption
{
    None = 0,
    NotificationLink = 1 << 1,

    /// <summary>The window of a link that opened the game.</summary>
    URLScheme = 1 << 2,
    RateShow = 1 << 3,
    IAPTransaction = 1 << 4,
    LevelUpWindow = 1 << 5,
    OfflineWindow = 1 << 6,

    /// <summary>There is a newer version.</summary>
    UpgradeVersionWindow = 1 << 7,
    MaintainWindow = 1 << 8,

    /// <summary>The player has logged in elsewhere.</summary>
    AccountOffline = 1 << 9,
    BindRemindWindow = 1 << 10,
    ShowMindRewardWindow = 1 << 11,
    ShowMailWindow = 1 << 12,

    /// <summary>A battle was interrupted.</summary>
    ContinueBattleWindow = 1 << 13,
    RankGetRewardWindow = 1 << 14,
    HdWindow = 1 << 15,
    BountyWindow = 1 << 16,
    PackPushWindow = 1 << 17,
    PackPushWindow3 = 1 << 18,
    FirstPayWindow = 1 << 19,
    SignInWindow = 1 << 20,
    PatronWindow = 1 << 22,
    ClanTrialGetRewardWindow = 1 << 23,
    ClanMemberTaskRewardWindow = 1 << 24,

    /// <summary>Advises a player whose way of signing in was removed to bind another account.</summary>
    ReBindWindow = 1 << 25,
    TrialHDRankGetRewardWindow = 1 << 26,
    StickerCompleteWindow = 1 << 27,
    RaceHDRankGetRewardWindow = 1 << 28,
    RaceHDRankWindow = 1 << 29,
    BeginnersPackWindow = 1 << 30,
}
