namespace EducationUI;

/// <summary>Queues the window with the reward of a finished period.</summary>
public partial class EducationNode
{
    private void rankGetRewardSuccAction(RankData rankData)
    {
        if (PopupManager.Instance.GetWindow(nameof(RankUI.RankGetRewardMainNode)) != null)
            return;

        PopupManager.Instance.rankGetRewardWindow = new RankGetRewardWindow(rankData);
        Announce(PopupNodeOption.RankGetRewardWindow);
    }
}
