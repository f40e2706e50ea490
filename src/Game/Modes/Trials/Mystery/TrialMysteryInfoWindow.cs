/*
 * Builds one shelf for each weapon type from the reward configuration, not from what is left to
 * draw. A single query walks qualities, their weapon branches and the slots' id lists, and groups
 * the equipment by weapon type, so one shelf mixes all qualities until BestFirst sorts it. An id
 * listed in two slots appears twice.
 */
using EquipmentUI;
using TrialUI;

namespace Game.Modes;

/// <summary>Lists the possible equipment of mystery trials, by weapon type and falling quality.</summary>
public sealed class TrialMysteryInfoWindow : BattleWindow<TrialMysteryInfoMainNode, TrialMysteryInfoNode>
{
    /// <summary>
    /// Keyed by the weapon type of the reward branches; a type without an entry keeps its shelf but
    /// gets no title of its own.
    /// </summary>
    private static readonly Dictionary<string, string> titleDict = new()
    {
        [PTTTheme.Fist] = "拳类型装备",
        [PTTTheme.Blade] = "刀类型装备",
        [PTTTheme.Sword] = "剑类型装备",
        [PTTTheme.Stick] = "棍类型装备",
    };

    protected override void OnInit()
    {
        base.OnInit();
        var shelves =
            from quality in educationData.mysteryDataRoot.reward.Values
            from branch in quality.config.configList
            from id in branch.configList.SelectMany(static slot => slot.list)
            group educationData.equipmentDataRoot.getData(id)! by branch.weaponType into kinds
            select (LocalizedUtils.StringForKey(titleDict.GetValueOrDefault(kinds.Key, "")), BestFirst(kinds));
        viewNode.list.FillShelves(EquipHandbookTitleLabel.URL, shelves, static (EquipHandbookCellNode cell, EquipmentData kind) =>
        {
            cell.reload(kind);
            cell.showMask.SelectedIndex = 0;
        });
    }

    private static IEnumerable<EquipmentData> BestFirst(IEnumerable<EquipmentData> kinds) =>
        kinds.OrderByDescending(static kind => kind.config.quality.id).ThenBy(static kind => kind.config.type);
}
