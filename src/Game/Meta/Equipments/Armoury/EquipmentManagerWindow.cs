using EquipmentUI;

namespace Game.Meta;

/// <summary>The armoury: the player's equipment and chips, the recipes and the handbook.</summary>
public sealed class EquipmentManagerWindow(string firstPage) : PopupWindow<EquipmentManagerMainNode, EquipmentManagerNode>
{
    public const string CheckPage = "check", ChipPage = "chip", MergePage = "merge", HandbookPage = "handbook";

    private readonly HashSet<string> filledPages = [];
    private string curTab = CheckPage;

    public EquipmentManagerWindow() : this(CheckPage) { }

    private EquipmentDataRoot Root => educationData.equipmentDataRoot;

    private UnlockSystemData MergeUnlock => educationData.unlockSystemDataRoot.mergeUnlockData;

    protected override void OnInit()
    {
        base.OnInit();
        Scope.BindBadge(RedPointKey.chip, viewNode.equipChipBtn.redPointStatus);
        Scope.BindUnlock(MergeUnlock, viewNode.mergeBtn.isLocked);
        Scope.Listen(Root, it => it.chipMergeRedPointStatusCanChangeEvent += onChipMergeRedStatusCanChangeEvent);
        viewNode.tab.SelectedPage = firstPage;
        viewNode.tab.Changed.Add(ShowPage);
        ShowPage();
    }

    /// <summary>He has seen everything, whichever way he leaves.</summary>
    protected override void OnRemovedFromStageEvent()
    {
        if (HasMainScreen)
        {
            foreach (var piece in Root.dataList.SelectMany(static kind => kind.instanceDatas))
                educationData.viewEquipment(piece);
            LeavePage();
            Root.AnnounceChipMergeRedPoint();
        }

        base.OnRemovedFromStageEvent();
    }

    private void ShowPage()
    {
        var page = viewNode.tab.SelectedPage!;
        if (page == MergePage && !MergeUnlock.IsOpenOrTell())
            viewNode.tab.SelectedPage = page = curTab;

        if (page != curTab)
            LeavePage();
        curTab = page;

        // A page is filled when it is first opened, so that the window itself opens within a frame.
        if (filledPages.Add(page))
            Filling(page)(educationNode);
        onChipTabReadRedPoint();
    }

    private Action<EducationUI.EducationNode> Filling(string page) => page switch
    {
        ChipPage => viewNode.chipNode.reload,
        MergePage => viewNode.mergeNode.reload,
        HandbookPage => viewNode.handbookNode.reload,
        _ => viewNode.checkNode.reload,
    };

    private void LeavePage()
    {
        if (curTab is ChipPage or MergePage)
            educationData.viewChip();
    }

    /// <summary>The red points on the chips stay while the player looks at the page and are cleared when he leaves it.</summary>
    private void onChipTabReadRedPoint()
    {
        if (curTab == ChipPage)
            educationData.checkChipMergeRedPoint();
        else
            Root.AnnounceChipMergeRedPoint();
    }

    private void onChipMergeRedStatusCanChangeEvent(BoolParameters query)
    {
        if (curTab == ChipPage)
            query.result = !query.value;
    }
}
