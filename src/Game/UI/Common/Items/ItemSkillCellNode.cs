namespace CommonUI;

/// <summary>A skill with its name. Touching it shows the description.</summary>
public partial class ItemSkillCellNode
{
    public IEquipmentSkillConfig? skillConfig { get; private set; }

    public IEquipmentSkillInstance? skillInstance { get; private set; }

    public void reload(IEquipmentSkillConfig skillConfig)
    {
        (this.skillConfig, skillInstance) = (skillConfig, null);
        iconNode.reload(skillConfig);
        nameLabel.Text = LocalizedUtils.StringForKey(skillConfig.name);
    }

    public void reload(IEquipmentSkillInstance skillInstance)
    {
        (skillConfig, this.skillInstance) = (null, skillInstance);
        iconNode.reload(skillInstance);
        nameLabel.Text = LocalizedUtils.StringForKey(skillInstance.name);
    }

    protected override void OnCreated() => TouchBegan.Add(onTouchBeginAction);

    private void onTouchBeginAction()
    {
        if (skillInstance != null)
            SkillDetailInfoNode.ShowSkillDetail(skillInstance, ToRoot(Size / 2));
        else if (skillConfig != null)
            SkillDetailInfoNode.ShowSkillDetail(skillConfig, ToRoot(Size / 2));
    }
}
