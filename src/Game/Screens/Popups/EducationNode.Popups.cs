namespace EducationUI;

/// <summary>Windows that open by themselves, but not before the first battle has been visible for a second.</summary>
public partial class EducationNode
{
    private const float canPopupDelay = 1;

    /// <summary>Seconds from the server's answer at midnight until all daily tasks have surely started over.</summary>
    private const float NewDayDelay = 5;

    private const int StageToAskForRating = 30;

    private bool wasPlayerGone;

    public bool canPopup { get; private set; }

    /// <summary>Asks the player once, from a certain stage on, how he likes the game.</summary>
    public void checkPopRateWindow()
    {
        if (maxStage >= StageToAskForRating && !mainData.playerData.hadPopRateWindow)
            Announce(PopupNodeOption.RateShow);
    }

    private void startPopup()
    {
        canPopup = false;
        Scope.EveryFrame(_ => OpenOnReturn());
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
            it.allOpenGetSuccAction += () => Scope.Fresh(nameof(NoteNewDay)).After(NewDayDelay, NoteNewDay);
        });
    }

    private void updatePopup()
    {
        canPopup = true;
        PopupManager.Instance.TriggerPopupOption();
        NoteVisit();
    }

    /// <summary>Opens what has waited while nobody was there.</summary>
    private void OpenOnReturn()
    {
        var isBack = wasPlayerGone && !PopupManager.IsPlayerGone;
        wasPlayerGone = PopupManager.IsPlayerGone;
        if (isBack && canPopup)
            PopupManager.Instance.TriggerPopupOption();
    }

    /// <summary>Who sits here at midnight has come on the new day, too. Nothing counts twice on one day.</summary>
    private void NoteNewDay()
    {
        NoteVisit();
        mainData.checkPopup();
    }

    private void NoteVisit()
    {
        mainData.statMRDL();
        mainData.statDTMRDL();
    }

    /// <summary>Queues a window of a feature. It opens in its turn, when the player has time.</summary>
    private void Announce(PopupNodeOption window)
    {
        PopupManager.Instance.AddPopupOption(window);
        if (canPopup)
            PopupManager.Instance.TriggerPopupOption();
    }
}
