/*
 * Walks through the equipment windows by named steps, which the constructor sets up in order.
 * Several steps act on the window that an earlier one left on top, so moving or removing one can
 * break those after it. The last part adds equipment, chooses materials for the first recipe and
 * merges them, checking the top window before and after the merge.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>The pages of the armoury, and a merge from the choice of its materials to its result.</summary>
public sealed class ArmouryPreview : PlayerPreview
{
    private const int FourStarFist = 1400;

    public ArmouryPreview() : base(SamplePlayer.Mid)
    {
        Open("the chips", () => new EquipmentManagerWindow(EquipmentManagerWindow.ChipPage));
        Step("one kind of them", () => PopupManager.Instance.ShowWindow(new EquipChipInfoWindow(EquipmentChip.Objs[Resource.Q2WChip])));
        Open("the handbook", () => new EquipmentManagerWindow(EquipmentManagerWindow.HandbookPage));
        Step("its helmets", () => Top<EquipmentManagerWindow>().viewNode.handbookNode.equipType.SelectedPage = "helmet");
        Step("a weapon in it", () => PopupManager.Instance.ShowWindow(new EquipHandbookInfoWindow(Hub.equipmentDataRoot.getData(2502)!)));
        Open("the recipes", () => new EquipmentManagerWindow(EquipmentManagerWindow.MergePage));
        Step("those for skill material", () => Top<EquipmentManagerWindow>().viewNode.mergeNode.tab.SelectedIndex = 3);
        Step("those for keys", () => Top<EquipmentManagerWindow>().viewNode.mergeNode.tab.SelectedIndex = 4);
        Open("the recipes alone, with three trained fists", () =>
        {
            // The fists are added before the window is created, so it opens for a player who
            // already owns them.
            for (var i = 0; i < 3; i++)
                Hub.upgradeEquipmentInstanceSkill(Hub.addEquipmentInstance(FourStarFist, RewardChannel.Merge)!, null, 20);
            return new EquipMergeWindow();
        });
        Step("the choice", () => PopupManager.Instance.ShowWindow(new EquipMergeMaterialWindow(Recipe.material, Recipe)));
        Step("choose all", () => Top<EquipMergeMaterialWindow>().onClickSelectBtn());
        Step("confirm", () => Top<EquipMergeMaterialWindow>().CloseBtnEvent());
        Expect("the recipes are on top", () => UIRoot.Instance.TopWindow is EquipMergeWindow);
        // Takes the first cell of the list, which has to show the same recipe as the first entry
        // of mergeList.
        Step("merge", () => Main.mergeEquipment(Recipe, (EquipManagerMergeCellNode)Top<EquipMergeWindow>().viewNode.node.list.GetItem(0)!));
        Expect("the result can be taken", () => UIRoot.Instance.TopWindow is EquipMergeAniWindow { Touchable: true, instances.Count: 1 });
        Step("the result", static () => { });
    }

    /// <summary>
    /// Looked up anew at each use, so a step gets whatever recipe is first when it runs.
    /// </summary>
    private static EquipMergeData Recipe => Hub.equipmentDataRoot.mergeList[0];
}
