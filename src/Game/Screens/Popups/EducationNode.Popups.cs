namespace EducationUI;

/// <summary>Windows that want to come up by themselves. They let the player see a second of the first battle before.</summary>
// TODO: ranks, clan, events - the windows with what he won there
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
        mainData.needPopMailWindowEvent += onNeedPopMailWindow;
        mainData.needPopHdWindowEvent += onNeedPopHdWindow;
        mainData.needPopupRaceHDAction += needPopupRaceHDWindow;
        mainData.needPopBountyWindowEvent += onNeedPopBountyWindow;
        mainData.needPopSignInWindowEvent += onNeedPopSignInWindow;
        startMainBattleEndEvent += popupOnStartBattleOver;
    }

    private void stopPopup()
    {
        UITimers.Remove(updatePopup);
        mainData.needPopMailWindowEvent -= onNeedPopMailWindow;
        mainData.needPopHdWindowEvent -= onNeedPopHdWindow;
        mainData.needPopupRaceHDAction -= needPopupRaceHDWindow;
        mainData.needPopBountyWindowEvent -= onNeedPopBountyWindow;
        mainData.needPopSignInWindowEvent -= onNeedPopSignInWindow;
        startMainBattleEndEvent -= popupOnStartBattleOver;
    }

    private void popupOnStartBattleOver() => UITimers.Add(canPopupDelay, 1, updatePopup);

    private void updatePopup()
    {
        canPopup = true;
        PopupManager.Instance.TriggerPopupOption();
        mainData.statMRDL();
        mainData.statDTMRDL();
    }

    private void onNeedPopMailWindow() => Announce(PopupNodeOption.ShowMailWindow);

    private void onNeedPopHdWindow() => Announce(PopupNodeOption.HdWindow);

    private void needPopupRaceHDWindow(RaceHDData hdData) => Announce(PopupNodeOption.RaceHDRankWindow);

    private void onNeedPopBountyWindow() => Announce(PopupNodeOption.BountyWindow);

    private void onNeedPopSignInWindow() => Announce(PopupNodeOption.SignInWindow);

    private void Announce(PopupNodeOption window)
    {
        PopupManager.Instance.AddPopupOption(window);
        if (canPopup)
            PopupManager.Instance.TriggerPopupOption();
    }
}
