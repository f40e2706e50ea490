namespace CommonUI;

/// <summary>The icon of a skill, ability or cap, with name and level on some of its pages.</summary>
public partial class SkillIconNode
{
    public IEquipmentSkillInstance? skillInstance { get; private set; }

    public void reload(IEquipmentSkillInstance inst)
    {
        skillInstance = inst;
        Show(inst.url, inst.name, $"{inst.level}/{inst.maxLevel}");
    }

    public void reload(IEquipmentSkillConfig skillConfig) =>
        Show(skillConfig.iconUrl, skillConfig.name, $"1/{skillConfig.maxLevel}");

    private void Show(string url, string? name, string level)
    {
        iconLoader.Url = url;
        nameLabel.Text = LocalizedUtils.StringForKey(name);
        if (hideLevelLabel.SelectedIndex == 0)
            levelLabel.Text = level;
    }
}
