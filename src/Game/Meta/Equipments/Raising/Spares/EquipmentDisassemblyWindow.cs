using EquipmentUI;

namespace Game.Meta;

/// <summary>Takes spares apart that were never upgraded. They are picked singly, or all with so many stars.</summary>
public sealed class EquipmentDisassemblyWindow(int equipmentType, Action? callBack = null)
    : EquipmentFamilyWindow<EquipmentDisassemblyMainNode, EquipmentDisassemblyNode>(callBack)
{
    private readonly HashSet<EquipmentInstance> selectedEquipment = [];

    public List<EquipmentInstance> equipList { get; private set; } = [];

    protected override void OnInit()
    {
        base.OnInit();
        var what = equipmentType == Equipment.All ? LocalizedUtils.StringForKey("装备") : Equipment.GetNameById(equipmentType);
        viewNode.bgLabel.Text = LocalizedUtils.Format("{0}分解", what);
        viewNode.list.MakeVirtual();
        viewNode.btn.Clicked.Add(onClickConfirmBtn);
        reloadView();
    }

    private static string? RefusalOf(EquipmentInstance piece) => piece switch
    {
        { deleted: true } => "所选材料无效，请关闭窗口后重新尝试",
        { isProtected: true } => "该装备已被锁定,不能分解",
        { equiped: true } => "该装备已被穿戴,不能分解",
        _ => null,
    };

    private void reloadView()
    {
        selectedEquipment.Clear();
        equipList = [.. educationData.getEquipmentInstances(equipmentType, ignoreEdu: true)
            .Where(static piece => !piece.isMaterial).OrderByDescending(static piece => piece.quality)];
        viewNode.isEmpty.SelectedIndex = equipList.Count == 0 ? 1 : 0;
        viewNode.starList.Fill(Enumerable.Range(0, EquipmentQuality.Max + 1), (DisassemblyStarBtn button, int quality) =>
        {
            (button.Text, button.isSelected.SelectedIndex) = (LocalizedUtils.Format("{0}星", quality + 1), 0);
            button.Scope.On(button.Clicked, () => onClickStarBtn(button, quality));
        });
        reloadReward();
    }

    private void reloadReward()
    {
        viewNode.list.Fill(equipList, (EquipmentDisassemblyCellNode cell, EquipmentInstance piece) =>
            cell.Offer(piece, selectedEquipment.Contains(piece), onClickListItem));
        viewNode.list.ShowFoot(viewNode.foot);
        viewNode.foot.Visible |= equipList.Count == 0;
        var iron = Math.Round(selectedEquipment.Sum(educationData.getIronByDisassembleEquipment));
        viewNode.rewardNode.reload(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Iron, iron));
        (viewNode.hasReward.SelectedIndex, viewNode.btn.Greyed) = iron > 0 ? (1, false) : (0, true);
    }

    private void onClickListItem(EquipmentInstance piece)
    {
        if (!selectedEquipment.Remove(piece) && !PieceTexts.Refuses(RefusalOf(piece)))
        {
            educationNode.AskForPresetPiece(piece, () =>
            {
                selectedEquipment.Add(piece);
                reloadReward();
            });
        }

        reloadReward();
    }

    private void onClickStarBtn(DisassemblyStarBtn button, int quality)
    {
        button.isSelected.SelectedIndex ^= 1;
        if (button.isSelected.SelectedIndex == 1)
            selectedEquipment.UnionWith(equipList.Where(piece => piece.quality == quality && educationData.IsToSpare(piece)));
        else
            selectedEquipment.RemoveWhere(piece => piece.quality == quality);
        reloadReward();
    }

    private void onClickConfirmBtn()
    {
        if (selectedEquipment.Count == 0 || educationNode.checkRewardChannelFobbiden(RewardChannel.DisassembleEquipment)
            || selectedEquipment.Any(static piece => PieceTexts.Refuses(RefusalOf(piece))))
            return;

        var reward = educationData.disassembleEquipment([.. selectedEquipment]);
        reloadView();
        PopupManager.Instance.ShowWindow(new RewardWindow(reward)
        {
            title = LocalizedUtils.StringForKey("分解成功"),
            bgType = RewardWindowBgType.EquipmentCompound,
        });
    }
}
