using EducationUI;

namespace TreasureHubUI;

/// <summary>The hub's cabinet: the open bonuses on its shelves, and the rewards for purchases in the drawer.</summary>
public partial class TreasureHubContentNode
{
    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.Listen(educationNode.mainData, it => it.treasureHubUnlockEvent += reloadEntryItems);
        accRewardNode.reload(educationNode);
        var hub = educationNode.mainData;
        claimAllButton.reload(educationNode, hub.loginBonusDataRoot!, hub.trialBonusDataRoot, hub.equipmentBonusDataRoot);
        reloadEntryItems();

        void reloadEntryItems() => entryItems.Fill(
            educationNode.mainData.getOpenEntryConfigs(),
            (TreasureHubEntryItemBtnNode item, TreasureHubEntryConfig entry) => item.reload(educationNode, entry));
    }
}
