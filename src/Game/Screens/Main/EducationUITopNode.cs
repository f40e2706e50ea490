/*
 * Fills the bar with the player's data and three resource counters, and routes taps on it to
 * windows. The method reload passes the main screen's node to each child, then sets up the
 * counters through Count, which also makes their taps end in Explain. The unlock of the third
 * counter switches the bar between its pages "two" and "three".
 */
namespace EducationUI;

/// <summary>The bar at the top. There are two: one for the main line, one for trials.</summary>
public partial class EducationUITopNode
{
    public EducationNode? mainNode { get; private set; }

    public void reload(EducationNode educationNode)
    {
        // Has to come before the calls of Count, which read this property instead of taking the
        // node as a parameter.
        mainNode = educationNode;
        playerNode.reload(educationNode);
        vipEntryBtn.reload(educationNode);
        dailySignInBtn.reload(educationNode);
        Count(resourceNode1, Resource.Gold, educationNode.resource1UnlockData);
        Count(resourceNode2, Resource.Gem, educationNode.resource2UnlockData);
        Count(resourceNode3, Resource.Honor, educationNode.resource3UnlockData);
        resourceNode3.Scope.BindUnlock(
            educationNode.resource3UnlockData, isOpen => counters.SelectedPage = isOpen ? "three" : "two");
        playerNode.avatarNode.Clicked.Add(onClickPortraitNode);
        trialPauseBtn.Clicked.Add(onClickTrialPauseBtn);
    }

    public void onClickPortraitNode() => PopupManager.Instance.ShowWindow<SettingWindow>();

    public void onClickTrialPauseBtn() => PopupManager.Instance.ShowWindow<TrialPauseWindow>();

    /// <summary>Shows what a counter counts, if a tap on it opens nothing.</summary>
    private static void Explain(EventContext tap)
    {
        // A counter on any other page of btnType fails the pattern, so its tap shows nothing here.
        if (tap.Sender is BattleResourceNode { btnType.SelectedPage: "normal" } counter)
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(counter.resourceId));
    }

    private void Count(BattleResourceNode counter, int resource, UnlockSystemData? unlockData)
    {
        counter.reload(mainNode!, resource, unlockData);
        counter.Clicked.Add(Explain);
    }
}
