namespace Game.UI;

public partial class RedPointManager
{
    /// <summary>The player opens the trials: the tab's dot moves to the tickets that it was for, and stays there for this visit.</summary>
    public void OpenTrials()
    {
        var tab = getRedPointObj(RedPointKey.TrialEduTab);
        getRedPointObj(RedPointKey.TrialTickets).isRedPoint = tab.isRedPoint;
        tab.isRedPoint = tab.isFree = false;
    }
}
