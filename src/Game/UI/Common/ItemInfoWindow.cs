using CommonUI;

namespace Game.UI;

/// <summary>What a thing is and does. Equipment can be marked here as a favourite, or as one to keep.</summary>
// TODO: equipment - skills; chests, titles - their own large pictures
public sealed class ItemInfoWindow(SimpleRewardConfig cfg) : BattleWindow<ItemInfoMainNode, ItemInfoNode>
{
    private readonly bool hasAmount = true;

    public ItemInfoWindow(EquipmentConfig cfg) : this(new SimpleRewardConfig(SimpleRewardType.Equipment, cfg.id, 1)) { }

    public ItemInfoWindow(int resourceId) : this(new SimpleRewardConfig(SimpleRewardType.Resource, resourceId, 0)) =>
        hasAmount = false;

    protected override void OnInit()
    {
        base.OnInit();
        if (!HasMainScreen)
            return;

        var isEquipment =
            cfg.rewardType is SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse;
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(cfg.rewardType switch
        {
            _ when isEquipment => "装备详情",
            SimpleRewardType.Book => "秘籍详情",
            SimpleRewardType.EquipmentChip => "碎片详情",
            _ => "物品详情",
        });
        viewNode.itemNode.Touchable = false;
        viewNode.itemNode.reload(cfg);
        viewNode.itemNode.hideLabel.SelectedIndex = hasAmount ? 0 : 1;
        viewNode.detailNode.reload(educationNode, cfg);
        viewNode.nameLabel.Text =
            viewNode.detailNode.objName.Length > 0 ? viewNode.detailNode.objName : viewNode.itemNode.nameLabel.Text;
        if (!isEquipment)
            return;

        viewNode.isEquipment.SelectedIndex = 1;
        viewNode.protectBtn.Visible = cfg.equipmentInstance != null;
        viewNode.favorBtn.Clicked.Add(onClickFavorBtn);
        viewNode.protectBtn.Clicked.Add(onClickProtectBtn);
        ShowMarks();
    }

    private void onClickFavorBtn()
    {
        if (cfg.equipmentData is { } equipment)
            educationData.setEquipmentFavor(equipment, !equipment.favor);
        ShowMarks();
    }

    private void onClickProtectBtn()
    {
        if (cfg.equipmentInstance is { } instance)
            educationData.setEquipmentProtected(instance, !instance.isProtected);
        ShowMarks();
    }

    private void ShowMarks()
    {
        viewNode.favorBtn.Selected = cfg.equipmentData is { favor: true };
        viewNode.protectBtn.Selected = cfg.equipmentInstance is { isProtected: true };
    }
}
