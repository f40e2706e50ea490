using EducationUI;

namespace TreasureHubUI;

/// <summary>The shelves of the cabinet, and the drawer before it.</summary>
public partial class TreasureHubContentNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.Listen(educationNode.mainData, it => it.treasureHubUnlockEvent += reloadEntryItems);
        accRewardNode.reload(educationNode);
        reloadEntryItems();

        void reloadEntryItems() => entryItems.Fill(
            educationNode.mainData.getOpenEntryConfigs(),
            (TreasureHubEntryItemBtnNode item, TreasureHubEntryConfig entry) => item.reload(educationNode, entry));
    }
}
