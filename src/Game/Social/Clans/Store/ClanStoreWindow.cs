/*
 * Shows the clan points and the shelves, and fills both again after a purchase and when a shelf's
 * timer fires.
 */
using ClanUI;

namespace Game.Social;

/// <summary>The clan's store, with the player's clan points.</summary>
public sealed class ClanStoreWindow(ClanData clanData) : BattleWindow<ClanStoreMainNode, ClanStoreNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        Scope.Listen(educationData, it => it.clanStorePurchaseItemEvent += reloadView);
        // The shelf attached its own reset in updateValue, before this handler, so the counts are
        // already 0 when reloadView reads them.
        foreach (var shelf in clanData.store.storeModules.Values)
            Scope.Listen(shelf.timeObject, it => it.startEvent += reloadView);
        reloadView();
    }

    private void reloadView()
    {
        viewNode.countLabel.Text = ObjectConvert.toMPString(educationData.resourceShowCount(Resource.ClanPoint));
        viewNode.moduleList.Fill(clanData.store.storeModules.ById(),
            (ClanStoreModuleNode row, ClanStoreModuleData shelf) => row.reload(shelf, educationData));
    }
}
