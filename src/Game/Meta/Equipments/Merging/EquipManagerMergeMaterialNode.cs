/*
 * Draws one slot of a merge recipe and opens the picking window when tapped. reload ties the node
 * to a slot and redraws it whenever the slot's piece changes; the chosen piece itself lives in the
 * slot's data, not here. The tap handler reads the fields that reload sets, so reload has to come
 * first.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>A slot of a recipe: its piece, or a shadow of the required one. A tap opens the selection.</summary>
public partial class EquipManagerMergeMaterialNode
{
    private EducationData educationData = null!;
    private EquipMergeData mergeData = null!;
    private EquipMergeMaterialData materialData = null!;

    public void reload(EducationNode educationNode, EquipMergeData mergeData, EquipMergeMaterialData materialData)
    {
        Scope.Renew(educationNode);
        (educationData, this.mergeData, this.materialData) = (educationNode.mainData, mergeData, materialData);
        Scope.Listen(materialData, it => it.selectedInstanceChangeEvent += _ => reloadView());
        reloadView();
    }

    protected override void OnCreated() => Clicked.Add(onClickAction);

    private void reloadView()
    {
        var (piece, wanted) = (materialData.selectedInstance, materialData.config);
        isEmpty.SelectedIndex = piece == null ? 1 : 0;
        iconNode.reload(piece);
        if (piece != null)
            return;

        // Only a list of exactly one id has a definite picture: [7] shows piece 7, while [] and
        // [7, 8] fall through to stars and a type icon.
        if (wanted.equipId is [var only])
        {
            iconNode.reload(educationData.equipmentDataRoot.getData(only));
            return;
        }

        iconNode.setStar(wanted.baseQuality);
        var kind = WeaponCategory.Weapons.GetValueOrDefault(wanted.weaponType)?.key ?? EquipmentChipType.Armor;
        iconNode.iconNode.Url = EquipmentChipType.getChipTypeInfo(kind)?.url ?? "";
    }

    private void onClickAction()
    {
        // The reason depends on what the recipe makes, not on this slot. It is handed over in
        // advance, and the window shows it only if no piece fits.
        var whyNone = educationData.equipmentDataRoot.getData(mergeData.config.resultId) switch
        {
            null => "还没有对应材料～",
            { isMaterial: true } => "还没有达到对应胎生星级的材料，\n多多开启宝箱获得装备吧～",
            _ => "还没有达到对应技能等级的材料，\n多多开启宝箱、收集玄铁材料提升技能等级吧～",
        };
        var slots = educationData.getNearByMaterialData(mergeData, materialData)!;
        PopupManager.Instance.ShowWindow(new EquipMergeMaterialWindow(slots, mergeData) { emptySz = LocalizedUtils.StringForKey(whyNone) });
    }
}
