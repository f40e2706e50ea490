using EquipmentUI;

namespace Game.Meta;

/// <summary>The sets for each weapon type, with their pieces and bonuses.</summary>
/// <param name="currentSuit">The set to scroll to.</param>
/// <param name="currentWeapon">Selects the tab, even if <paramref name="currentSuit"/> is on another one.</param>
public sealed class SuitBonusWindow(EquipmentSuitData? currentSuit, EquipmentInstance? currentWeapon)
    : PopupWindow<SuitBonusMainNode, SuitBonusNode>
{
    public SuitBonusWindow() : this(null, null)
    {
    }

    private List<EquipmentSuitConfig> Sets =>
        EquipmentSuitDataHandler.Instance.configRoot?.listCons.GetValueOrDefault(viewNode.suit.SelectedIndex + 1)?.cons ?? [];

    protected override void OnInit()
    {
        base.OnInit();
        var school = currentWeapon?.config.showWeaponCategory ?? currentSuit?.config.weaponType ?? WeaponCategory.Fist;
        viewNode.suit.SelectedIndex = Math.Clamp(school, WeaponCategory.Fist, WeaponCategory.Stick) - 1;
        viewNode.suitList.MakeVirtual();
        viewNode.suit.Changed.Add(reloadList);
        reloadList();
        if (currentSuit != null && Sets.IndexOf(currentSuit.config) is >= 0 and var place)
            viewNode.suitList.ScrollToItem(place, atStart: true);
    }

    private void reloadList() =>
        viewNode.suitList.Fill(Sets, (SuitBonusCellNode row, EquipmentSuitConfig set) => row.reload(set, educationNode));
}
