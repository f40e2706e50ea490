using CommonUI;

namespace Game.UI;

/// <summary>What a thing is and does. Equipment can be marked here as a favourite, or as one to keep.</summary>
// TODO: equipment - skills; chests, titles - their own large pictures
public sealed class ItemInfoWindow(SimpleRewardConfig cfg) : BattleWindow<ItemInfoMainNode>
{
    private readonly bool hasAmount = true;

    public ItemInfoWindow(EquipmentConfig cfg) : this(new SimpleRewardConfig(SimpleRewardType.Equipment, cfg.id, 1)) { }

    public ItemInfoWindow(int resourceId) : this(new SimpleRewardConfig(SimpleRewardType.Resource, resourceId, 0)) => hasAmount = false;

    public ItemInfoNode view => mainNode!.adapterNode.mainNode;

    protected override void OnInit()
    {
        base.OnInit();
        if (!HasMainScreen)
            return;

        var isEquipment = cfg.rewardType is SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse;
        view.bgLabel.Text = LocalizedUtils.StringForKey(cfg.rewardType switch
        {
            _ when isEquipment => "装备详情",
            SimpleRewardType.Book => "秘籍详情",
            SimpleRewardType.EquipmentChip => "碎片详情",
            _ => "物品详情",
        });
        view.itemNode.Touchable = false;
        view.itemNode.reload(cfg);
        view.itemNode.hideLabel.SelectedIndex = hasAmount ? 0 : 1;
        view.detailNode.reload(educationNode, cfg);
        view.nameLabel.Text = view.detailNode.objName.Length > 0 ? view.detailNode.objName : view.itemNode.nameLabel.Text;
        if (!isEquipment)
            return;

        view.isEquipment.SelectedIndex = 1;
        view.protectBtn.Visible = cfg.equipmentInstance != null;
        view.favorBtn.Clicked.Add(onClickFavorBtn);
        view.protectBtn.Clicked.Add(onClickProtectBtn);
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
        view.favorBtn.Selected = cfg.equipmentData is { favor: true };
        view.protectBtn.Selected = cfg.equipmentInstance is { isProtected: true };
    }
}
