namespace EducationUI;

/// <summary>Windows that want to come up by themselves. They let the player see a second of the first battle before.</summary>
public partial class EducationNode
{
    private const float canPopupDelay = 1;
    private const int StageToAskForRating = 30;

    public bool canPopup { get; private set; }

    /// <summary>Who has come this far is asked once how he likes the game.</summary>
    public void checkPopRateWindow()
    {
        if (maxStage >= StageToAskForRating && !mainData.playerData.hadPopRateWindow)
            Announce(PopupNodeOption.RateShow);
    }

    private void startPopup()
    {
        canPopup = false;
        Scope.Listen(this, it => it.startMainBattleEndEvent += () => Scope.After(canPopupDelay, updatePopup));
        Scope.Listen(mainData, it =>
        {
            it.needPopMailWindowEvent += () => Announce(PopupNodeOption.ShowMailWindow);
            it.rankGetRewardSuccAction += rankGetRewardSuccAction;
            it.needPopHdWindowEvent += () => Announce(PopupNodeOption.HdWindow);
            it.needPopupRaceHDAction += _ => Announce(PopupNodeOption.RaceHDRankWindow);
            it.needPopupRaceHDRewardAction += _ => Announce(PopupNodeOption.RaceHDRankGetRewardWindow);
            it.needPopBountyWindowEvent += () => Announce(PopupNodeOption.BountyWindow);
            it.needPopSignInWindowEvent += () => Announce(PopupNodeOption.SignInWindow);
        });
    }

    private void updatePopup()
    {
        canPopup = true;
        PopupManager.Instance.TriggerPopupOption();
        mainData.statMRDL();
        mainData.statDTMRDL();
    }

    /// <summary>A feature calls this from its own file. The window comes in its turn, when the player has time.</summary>
    private void Announce(PopupNodeOption window)
    {
        PopupManager.Instance.AddPopupOption(window);
        if (canPopup)
            PopupManager.Instance.TriggerPopupOption();
    }
}
