namespace CommonUI;

/// <summary>The bubble with a skill's description. It stays above the finger until any touch ends.</summary>
public partial class SkillDetailInfoNode : Bubble
{
    public static SkillDetailInfoNode? Instance { get; private set; }

    /// <param name="clickPos">In the root's space.</param>
    public static void ShowSkillDetail(IEquipmentSkillInstance skillInstance, Vector2 clickPos)
    {
        var desc = LocalizedUtils.StringForKey(skillInstance.desc);
        Fill(skillInstance.passive, skillInstance.name, desc).iconNode.reload(skillInstance);
        Instance!.UpdateInstancePos(clickPos);
    }

    /// <param name="clickPos">In the root's space.</param>
    public static void ShowSkillDetail(IEquipmentSkillConfig skillConfig, Vector2 clickPos)
    {
        Fill(skillConfig.passive, skillConfig.name, skillConfig.localizedDesc).iconNode.reload(skillConfig);
        Instance!.UpdateInstancePos(clickPos);
    }

    /// <param name="clickPos">In the root's space.</param>
    public static void ShowTechDetail(TechData techData, Vector2 clickPos)
    {
        Fill(passive: true, techData.config.name, techData.actualDesc).type.SelectedPage = "tech";
        Instance!.UpdateInstancePos(clickPos);
    }

    private static SkillDetailInfoNode Fill(bool passive, string? name, string desc)
    {
        if (Instance is not { IsDisposed: false })
            Instance = CreateInstance()!;

        Instance.type.SelectedPage = passive ? "passive" : "active";
        Instance.nameLabel.Text = LocalizedUtils.StringForKey(name);
        Instance.descLabel.Text = desc;
        return Instance;
    }
}
