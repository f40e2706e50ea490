using EquipmentUI;

namespace Game.Meta;

/// <summary>The sets for each kind of weapon, with their pieces and bonuses.</summary>
/// <param name="currentSuit">The set to show first.</param>
/// <param name="currentWeapon">Chooses the tab, also against <paramref name="currentSuit"/>.</param>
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
