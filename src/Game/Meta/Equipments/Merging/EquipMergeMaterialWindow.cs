/*
 * Lets the player pick pieces for a recipe's slots. OnInit copies the pieces already in the slots
 * into materialList; taps and the select and cancel buttons change only that list, and
 * reloadMaterialCount then refreshes marks and texts. CloseBtnEvent cuts the list to whole sets,
 * and Commit writes it back to the slots. Leaving through CloseBtnEvent thus keeps the changes
 * instead of discarding them.
 */
using EquipmentUI;

namespace Game.Meta;

/// <summary>
/// The player picks the pieces for neighbouring equal slots. They go into the recipe on closing; a repeatable recipe takes only whole sets.
/// </summary>
public sealed class EquipMergeMaterialWindow(List<EquipMergeMaterialData> materialDataList, EquipMergeData mergeData)
    : PopupWindow<EquipMergeMaterialMainNode, EquipMergeMaterialNode>
{
    private const string Count = "#fc4d3a";

    /// <summary>
    /// Kept in picking order: the surplus is cut from the end, and Commit gives the first piece to
    /// the first slot.
    /// </summary>
    private List<EquipmentInstance> materialList = [];

    /// <summary>The text to show when no piece fits.</summary>
    public string emptySz { get; init; } = "";

    private bool IsMultiple => mergeData.config.supportMultiple;

    /// <summary>
    /// Counts pieces, not merges: a limit of 100 with 20 slots per merge allows five merges.
    /// </summary>
    private int Limit => IsMultiple ? mergeData.config.supportMultipleMaxCount : materialDataList.Count;

    /// <summary>
    /// A repeatable recipe needs at least one slot, because Surplus and the count text divide by
    /// this.
    /// </summary>
    private int PerMerge => mergeData.material.Count;

    /// <summary>Pieces beyond the last whole set.</summary>
    private int Surplus => IsMultiple ? materialList.Count % PerMerge : 0;

    /// <summary>
    /// Evaluated anew at each use, so Commit sees the sets that MakeSlotsFor has just created.
    /// </summary>
    private IEnumerable<EquipMergeMaterialData> Slots => materialDataList.Concat(mergeData.extralMaterial.SelectMany(static set => set));

    /// <summary>
    /// The list is virtual, so cells built later are missing here; itemRenderer gives them their
    /// mark.
    /// </summary>
    private IEnumerable<EquipmentMaterialCellNode> BuiltCells => viewNode.list.Children.OfType<EquipmentMaterialCellNode>();

    /// <summary>Picks from the visible cells only, so the player sees what will be used.</summary>
    public void onClickSelectBtn()
    {
        var free = BuiltCells.Select(static cell => cell.instance!).Where(educationData.IsToSpare);
        // Skips pieces already picked and takes no more than there is room for: with 97 of 100
        // picked, at most three.
        materialList.AddRange([.. free.Except(materialList).Take(Limit - materialList.Count)]);
        reloadMaterialCount();
    }

    /// <summary>Leaves without the last, incomplete set: the player need not unpick up to 19 pieces before he can go.</summary>
    public override void CloseBtnEvent()
    {
        // With 45 pieces and 20 per merge the surplus is 5, so the entries from index 40 on go.
        materialList.RemoveRange(materialList.Count - Surplus, Surplus);
        Commit();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        materialList = [.. Slots.Select(static slot => slot.selectedInstance).OfType<EquipmentInstance>()];
        // The slots are equal, so the first one speaks for all; the list handed in must not be
        // empty.
        var equipList = educationData.getEquipmentMaterialsByEquipMerge(materialDataList[0]);
        viewNode.isEmpty.SelectedIndex = equipList.Count == 0 ? 1 : 0;
        viewNode.emptyLabel.Text = emptySz;
        viewNode.list.MakeVirtual();
        // Materials sort by negated id and the rest by level: ids 12 and 11 give -12 and -11 and
        // so precede a piece of level 1. Low levels come early, where the select button finds them
        // first.
        viewNode.list.Fill<EquipmentMaterialCellNode, EquipmentInstance>(
            equipList.OrderBy(static piece => piece.config.isMaterial ? -piece.config.id : piece.level), itemRenderer);
        if (equipList.Count > 0)
            viewNode.Height -= viewNode.list.SpareHeight();

        viewNode.btn.Clicked.Add(onClickConfirmBtn);
        viewNode.selectBtn.Clicked.Add(onClickSelectBtn);
        viewNode.cancelBtn.Clicked.Add(onClickCancelBtn);
        reloadMaterialCount();
    }

    private static string Marked(int count) => IntConvert.colorString(count, Count);

    private void itemRenderer(EquipmentMaterialCellNode cell, EquipmentInstance piece) =>
        cell.Offer(piece, materialList.Contains(piece), onClickListItem);

    private void onClickListItem(EquipmentInstance piece)
    {
        // Remove succeeds only for a picked piece, so a second tap unpicks it without any check.
        if (!materialList.Remove(piece))
        {
            if (Refusal(piece) is { } reason)
                Toast.ShowText(reason);
            else
                educationNode.AskForPresetPiece(piece, () =>
                {
                    // The player may answer after the refresh at the end of this method has run,
                    // so the callback refreshes again.
                    materialList.Add(piece);
                    reloadMaterialCount();
                });
        }

        reloadMaterialCount();
    }

    /// <summary>
    /// The first matching arm wins: a full selection is reported before a lock or a wearer, and the
    /// repeatable case must precede the general one.
    /// </summary>
    private string? Refusal(EquipmentInstance piece) => piece switch
    {
        _ when materialList.Count >= Limit && IsMultiple => LocalizedUtils.Format("最多可以选择{0}个装备进行合成", Limit),
        _ when materialList.Count >= Limit => LocalizedUtils.StringForKey("材料的数量已经足够了"),
        { isProtected: true } => LocalizedUtils.StringForKey("该装备已被锁定,不能作为材料"),
        { equiped: true } => LocalizedUtils.StringForKey("该装备已被穿戴,不能作为材料"),
        _ => null,
    };

    private void reloadMaterialCount()
    {
        foreach (var cell in BuiltCells)
            cell.isSelected.SelectedIndex = materialList.Contains(cell.instance!) ? 1 : 0;

        var count = materialList.Count;
        viewNode.descLabel.Text = IsMultiple
            ? LocalizedUtils.Format("已选中{0}个装备，可以合成{1}次{2}", Marked(count), Marked(count / PerMerge), mergeData.name)
            : LocalizedUtils.Format("已选中（{0}/{1})", count < Limit ? Marked(count) : count, Limit);
        viewNode.oneClick.SelectedPage = !mergeData.config.oneClick ? "NO" : count < Limit ? "select" : "cancel";
    }

    private void onClickCancelBtn()
    {
        materialList.Clear();
        reloadMaterialCount();
    }

    private void onClickConfirmBtn()
    {
        GuideDataHandler.PostNotification("ClickUpgradeMatrialWindowConfirmBtnNotification");
        // Closing would drop the surplus silently, so confirming asks first: 45 pieces at 20 per
        // merge need 15 more or 5 fewer.
        if (Surplus > 0)
            Toast.Show("还需要再选择{0}件或者去掉{1}件装备，才可继续进行合成", Marked(PerMerge - Surplus), Marked(Surplus));
        else
            CloseBtnEvent();
    }

    private void Commit()
    {
        // All slots are emptied before MakeSlotsFor discards the further sets, since Slots no
        // longer reaches those afterwards.
        foreach (var slot in Slots)
        {
            if (slot.selectedInstance is { } piece)
                educationData.removeEquipMergeDataInstance(slot, piece);
        }

        // 40 pieces at 20 per merge make two times, hence one further set; no pieces leave just
        // the recipe's own slots.
        if (IsMultiple)
            mergeData.MakeSlotsFor(times: materialList.Count / PerMerge);
        // Zip stops at the shorter side, so slots without a piece stay empty.
        foreach (var (slot, piece) in Slots.Zip(materialList))
        {
            educationData.addEquipMergeDataInstance(slot, piece);
            educationData.reloadMergeMaterialData(slot); // the player may have locked the piece after picking it
        }

        mergeData.changeMaterialAction?.Invoke();
    }
}
