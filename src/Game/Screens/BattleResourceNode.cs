/*
 * Shows how much the player has of one resource, and follows the hub's change event to stay
 * current. Loading a resource subscribes the node, and disposing of it unsubscribes, so the hub
 * doesn't go on calling a discarded node.
 */
using Game.Core;
using Game.Meta.Rewards;

namespace EducationUI;

/// <summary>How much the player has of something.</summary>
// TODO: main screen - limits, and what a tap does
public partial class BattleResourceNode
{
    private const int Cut = 999;

    private EducationNode? educationNode;

    public int resourceId { get; private set; }

    public void reload(EducationNode educationNode, int resourceId)
    {
        // Comes before the fields change, because it must unsubscribe from the old educationNode.
        cancelEvent();
        (this.educationNode, this.resourceId) = (educationNode, resourceId);
        if (ObjectDataHandler.Instance.GetObjectConfig("resource", resourceId) is { } config)
            iconNode.Url = config.Url;
        registerEvent();
        // Fills the label at once instead of waiting for the next change.
        onResourceChange(resourceId);
    }

    public void registerEvent()
    {
        // Keeps a repeated call from subscribing twice.
        cancelEvent();
        if (educationNode != null)
            educationNode.mainData.changeResourceEvent += onResourceChange;
    }

    public void cancelEvent()
    {
        if (educationNode != null)
            educationNode.mainData.changeResourceEvent -= onResourceChange;
    }

    public override void Dispose()
    {
        cancelEvent();
        base.Dispose();
    }

    private void onResourceChange(int changed)
    {
        if (changed == resourceId)
            countLabel.Text = ObjectConvert.toMPString(educationNode!.mainData.resourceShowCount(resourceId), Cut);
    }
}
