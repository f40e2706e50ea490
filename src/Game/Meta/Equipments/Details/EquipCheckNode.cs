/*
 * Shows the player's equipment of the chosen type in one of two lists, rows or cells. reload
 * subscribes to the type and tab controllers and to the player's equipment events, which just set
 * needRefresh; a per-frame check then calls reloadEquipmentList. The dismantling window calls that
 * method directly, without waiting for the next frame.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The page with all of the player's equipment by type, as rows or as cells.</summary>
public partial class EquipCheckNode
{
    public static readonly IReadOnlyDictionary<string, int> EquipTypeDictByController = new Dictionary<string, int>
    {
        ["all"] = Equipment.All,
        ["weapon"] = Equipment.Weapon,
        ["helmet"] = Equipment.Helmet,
        ["cloth"] = Equipment.Armor,
        ["boots"] = Equipment.Boot,
        ["wrist"] = Equipment.Wrist,
    };

    private EducationNode educationNode = null!;
    private bool needRefresh;

    /// <summary>
    /// A page name that is not in the table gives 0, the default of int.
    /// </summary>
    private int ShownType => EquipTypeDictByController.GetValueOrDefault(equipType.SelectedPage);

    /// <summary>Changes within a frame are collected: the lists are filled once, in the next frame.</summary>
    public void reload(EducationNode educationNode)
    {
        // Comes before the subscriptions below, which are all made through this scope.
        Scope.Renew(educationNode);
        (this.educationNode, needRefresh) = (educationNode, true);
        Scope.On(equipType.Changed, () =>
        {
            // The old positions belong to another type's pieces, so both lists go back to the top.
            // A change of tab keeps them.
            list1.Scroll!.SetPos(0, 0);
            list3.Scroll!.SetPos(0, 0);
            needRefresh = true;
        });
        Scope.On(tab.Changed, () => needRefresh = true);
        Scope.Listen(educationNode.mainData, it =>
        {
            it.addEquipmentInstanceEvent += onEquipmentChange;
            it.removeEquipmentInstanceEvent += onEquipmentChange;
            it.upgradeEquipmentInstanceEvent += onEquipmentChange;
            it.equipEquipmentToSuitAction += (_, piece) => onEquipmentChange(piece);
            it.unequipEquipmentFromSuitAction += (_, piece) => onEquipmentChange(piece);
        });
        Scope.EveryFrame(_ =>
        {
            if (needRefresh)
                reloadEquipmentList();
        });
    }

    public void reloadEquipmentList()
    {
        // Cleared before the lists are filled, so a change reported during the filling still
        // causes another refresh. It also saves a second fill when the dismantling window has
        // called this directly.
        needRefresh = false;
        var equipmentList = educationNode.mainData.getEquipmentInstanceList(ShownType, WeaponCategory.All);
        isEmpty.SelectedIndex = equipmentList.Count == 0 ? 1 : 0;
        // Only the visible list is filled: filling both takes longer than a frame.
        var asCells = tab.SelectedPage == "cells";
        list3.Fill(asCells ? [] : equipmentList,
            (EquipCheckListCellNode row, EquipmentInstance piece) => row.reload(educationNode, piece));
        list1.Fill(asCells ? equipmentList : [], (EquipmentCellNode cell, EquipmentInstance piece) =>
        {
            cell.reload(educationNode, piece);
            // Added after the cell's reload, which removes the cell's listeners. The window gets
            // no callback here: changes to the piece reach this page through the events that
            // reload subscribes to.
            cell.Scope.On(cell.Clicked, () => PopupManager.Instance.ShowWindow(new EquipmentWindow(piece)));
        });
        (asCells ? list1 : list3).ShowFoot(foot);
    }

    protected override void OnCreated()
    {
        list1.MakeVirtual();
        list3.MakeVirtual();
        // ShownType is read at the click, so the window opens for the type on show at that moment.
        disassemblyBtn.Clicked.Add(
            () => PopupManager.Instance.ShowWindow(new EquipmentDisassemblyWindow(ShownType, reloadEquipmentList)));
    }

    private void onEquipmentChange(EquipmentInstance piece) => needRefresh = true;
}
