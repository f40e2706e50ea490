namespace EducationUI;

/// <summary>Queues the window with the reward of a finished period.</summary>
public partial class EducationNode
{
    private void rankGetRewardSuccAction(RankData rankData)
    {
        // The next period's reward may arrive while the window of the last one is still closing.
        if (PopupManager.Instance.GetWindow(nameof(RankUI.RankGetRewardMainNode)) is RankGetRewardWindow { IsTaken: false })
            return;

        PopupManager.Instance.rankGetRewardWindow?.Dispose();
        PopupManager.Instance.rankGetRewardWindow = new RankGetRewardWindow(rankData);
        Announce(PopupNodeOption.RankGetRewardWindow);
    }
}
