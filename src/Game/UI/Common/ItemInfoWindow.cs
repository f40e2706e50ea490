using CommonUI;

namespace Game.UI;

/// <summary>Describes an item. Equipment can be marked as a favourite or locked here.</summary>
public sealed class ItemInfoWindow : BattleWindow<ItemInfoMainNode, ItemInfoNode>
{
    // One of these three is the described item.
    private readonly SimpleRewardConfig? cfg;
    private readonly EquipmentSkillConfig? skillConfig;
    private readonly int resourceId = IC.NotFound;

    public ItemInfoWindow(SimpleRewardConfig cfg)
    {
        this.cfg = cfg;
        if (cfg.rewardType == SimpleRewardType.Title)
            windowShowType = ItemInfoWindowShowType.title;
    }

    public ItemInfoWindow(EquipmentConfig cfg) : this(new SimpleRewardConfig(SimpleRewardType.Equipment, cfg.id, 1)) { }

    public ItemInfoWindow(EquipmentSkillConfig skillConfig) => this.skillConfig = skillConfig;

    public ItemInfoWindow(int resourceId) => this.resourceId = resourceId;

    /// <summary>One of <see cref="ItemInfoWindowShowType"/>.</summary>
    public string windowShowType { get; set; } = ItemInfoWindowShowType.node;

    private bool IsEquipment =>
        cfg?.rewardType is SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse;

    /// <summary>Whether the piece belongs to another player, so that it can't be locked.</summary>
    public bool IsSomebodyElses { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        if (!HasMainScreen)
            return;

        viewNode.showType.SelectedPage = windowShowType;
        viewNode.itemNode.Touchable = false;
        if (cfg != null)
            updateDesc(cfg);
        else if (skillConfig != null)
            updateSkillDesc(skillConfig);
        else
            updateResourceDesc();

        viewNode.nameLabel.Text = viewNode.detailNode.objName is { Length: > 0 } name ? name : viewNode.itemNode.nameLabel.Text;
        viewNode.bgLabel.Text = LocalizedUtils.StringForKey(cfg?.rewardType switch
        {
            _ when skillConfig != null => "技能详情",
            _ when IsEquipment => "装备详情",
            SimpleRewardType.Book => "秘籍详情",
            SimpleRewardType.EquipmentChip => "碎片详情",
            _ => "物品详情",
        });
    }

    private void updateDesc(SimpleRewardConfig cfg)
    {
        viewNode.itemNode.reload(cfg);
        viewNode.itemNode.showInfoBtn.SelectedIndex = 0;
        viewNode.detailNode.reload(educationNode, cfg);
        if (windowShowType == ItemInfoWindowShowType.loader)
            viewNode.loader.Url = educationData.chestConfigRoot.getConfig(cfg.rewardId)?.category.icon ?? "";
        if (windowShowType == ItemInfoWindowShowType.title)
            viewNode.titleNode.reloadTitle(educationData.playerData.titles.GetValueOrDefault(cfg.rewardId));
        if (!IsEquipment)
            return;

        viewNode.isEquipment.SelectedIndex = 1;
        viewNode.protectBtn.Visible = cfg.equipmentInstance != null && !IsSomebodyElses;
        viewNode.favorBtn.Clicked.Add(onClickFavorBtn);
        viewNode.protectBtn.Clicked.Add(onClickProtectBtn);
        ShowMarks();
    }

    private void updateSkillDesc(EquipmentSkillConfig skillConfig)
    {
        viewNode.itemNode.reloadSkill(skillConfig);
        viewNode.detailNode.reload(educationNode, skillConfig);
    }

    private void updateResourceDesc()
    {
        viewNode.itemNode.hideLabel.SelectedIndex = 1;
        viewNode.itemNode.reloadObject(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, resourceId));
        viewNode.detailNode.reload(educationNode, resourceId);
    }

    private void onClickFavorBtn()
    {
        if (cfg?.equipmentData is { } equipment)
            educationData.setEquipmentFavor(equipment, !equipment.favor);
        ShowMarks();
    }

    private void onClickProtectBtn()
    {
        if (cfg?.equipmentInstance is { } instance)
            educationData.setEquipmentProtected(instance, !instance.isProtected);
        ShowMarks();
    }

    private void ShowMarks()
    {
        viewNode.favorBtn.Selected = cfg?.equipmentData is { favor: true };
        viewNode.protectBtn.Selected = cfg?.equipmentInstance is { isProtected: true };
    }
}

/// <summary>The head of the window: the reward's cell, a chest's large picture, or a title.</summary>
public static class ItemInfoWindowShowType
{
    public const string node = "node";
    public const string loader = "loader";
    public const string title = "title";
}
