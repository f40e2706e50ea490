/*
 * Shows one loadout at a time with a row for each of its presets, and refills both when another
 * tab is chosen.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The present loadout, and below it its presets.</summary>
public sealed class SuitSettingWindow : PopupWindow<SuitSettingMainNode, SuitSettingNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        // The tab index is the loadout's id less one: id 2 selects tab 1, and no worn loadout
        // selects tab 0.
        viewNode.suit.SelectedIndex = (educationData.heroData.suitData?.id ?? 1) - 1;
        viewNode.suit.Changed.Add(onTabChange);
        onTabChange();
    }

    private void onTabChange()
    {
        if (educationData.heroData.suits.GetValueOrDefault(viewNode.suit.SelectedIndex + 1) is not { } suitData)
            return;

        viewNode.curNode.reload(educationNode, suitData);
        viewNode.suitList.Fill(suitData.suitSettingList,
            (SuitSettingCellNode row, HeroSuitSettingData preset) => row.reload(educationNode, suitData, preset));
    }
}
