using EducationUI;

namespace ClanUI;

/// <summary>The armour whose chips the player may request, with a tab for each school: everything of which he has owned a piece or a chip.</summary>
public partial class ClanEquipHandbookNode
{
    private const int AskableQuality = 2;

    private EducationData educationData = null!;
    private Action<EquipmentData> selectCallBack = null!;
    private EquipmentData? chosen;

    public void reload(EducationNode educationNode, Action<EquipmentData> selectCallBack)
    {
        (educationData, this.selectCallBack) = (educationNode.mainData, selectCallBack);
        commonTabBtn.Visible = ArmourOf(WeaponCategory.Common).Any();
        equipType.Changed.Add(onTabChanged);
        onTabChanged();
    }

    private void onTabChanged()
    {
        var school = equipType.SelectedIndex + 1; // the pages are in the order of the weapon categories
        var dataList = ArmourOf(school).Where(static kind => kind.obtained || kind.chipObtained)
            .OrderBy(static kind => kind.config.type).ToList();
        list.Fill(dataList, (ClanEquipHandbookCellNode cell, EquipmentData kind) =>
        {
            cell.iconNode.reload(kind.config);
            (cell.progressNode.Max, cell.progressNode.Value) = (kind.config.chip, kind.chipCnt);
            cell.progressNode.full.SelectedIndex = kind.checkChipEnough() ? 1 : 0;
            cell.hasSelected.SelectedIndex = kind == chosen ? 1 : 0;
            cell.Scope.On(cell.Clicked, () => Choose(kind));
        });
        isEmpty.SelectedIndex = dataList.Count == 0 ? 1 : 0;
        emptyLabel.Text = LocalizedUtils.Format(
            "暂未获得过任何{0}类型的防具碎片，无法请求对应的防具碎片", LocalizedUtils.StringForKey(WeaponCategory.GetNameById(school)));
    }

    private IEnumerable<EquipmentData> ArmourOf(int school) => educationData.equipmentDataRoot.dataList.Where(kind =>
        kind.config is { type: >= Equipment.Helmet and <= Equipment.Wrist, quality.id: AskableQuality }
        && kind.config.showWeaponCategory == school);

    private void Choose(EquipmentData kind)
    {
        selectCallBack(chosen = kind);
        onTabChanged();
    }
}
