/*
 * Lists the items of a shelf that have a chest, each with its picture, name and the odds text from
 * StoreItemText.
 */
using StoreUI;

namespace Game.Store;

/// <summary>The chances of all chests on a shelf.</summary>
public sealed class StoreModuleInfoWindow(StoreModuleData moduleData) : BattleWindow<StoreModuleInfoMainNode, StoreModuleInfoNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.bgLabel.Text = LocalizedUtils.Format("{0}抽取概率", moduleData.name);
        // Items without a chest are dropped here, which is what allows the non-null mark on
        // chestConfig below.
        var itemList = moduleData.itemList.Where(static item => item.config.chestConfig != null);
        viewNode.list.Fill(itemList, (StoreModuleInfoCellNode cell, StoreItemData item) =>
        {
            cell.iconLoader.Url = item.config.Picture ?? "";
            cell.titleLabel.Text = LocalizedUtils.Format("{0}抽取概率", item.name);
            cell.descLabel.Text = StoreItemText.Odds(educationData, item.config.chestConfig!, LocalizedUtils.StringForKey("——"));
        });
    }
}
