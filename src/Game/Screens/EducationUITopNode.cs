using Game.Meta.Rewards;

namespace EducationUI;

/// <summary>The bar at the top. There are two: one for the main line, one for trials.</summary>
public partial class EducationUITopNode
{
    public EducationNode? mainNode { get; private set; }

    // TODO: shop - the entry to VIP; common screens - portrait and VIP level; settings - a tap on the portrait opens them
    public void reload(EducationNode educationNode)
    {
        mainNode = educationNode;
        playerNode.mailBtn.reload(educationNode);
        dailySignInBtn.reload(educationNode);
        resourceNode1.reload(educationNode, Resource.Gold);
        resourceNode2.reload(educationNode, Resource.Gem);
        resourceNode3.reload(educationNode, Resource.Honor, educationNode.mainData.unlockSystemDataRoot.daShuData);
        trialPauseBtn.Clicked.Add(onClickTrialPauseBtn);
        playerNode.vipLabel.Visible = false;
    }

    public void onClickTrialPauseBtn() => Game.UI.PopupManager.Instance.ShowWindow<Game.Modes.TrialPauseWindow>();
}
