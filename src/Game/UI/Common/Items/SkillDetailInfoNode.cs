using System.Numerics;

namespace CommonUI;

/// <summary>The one bubble that tells what a skill does. It stands over the finger until any touch ends.</summary>
// TODO: techs - ShowTechDetail, on the page "tech"
public partial class SkillDetailInfoNode
{
    private const float AboveFinger = 150;

    public static SkillDetailInfoNode? Instance { get; private set; }

    /// <param name="clickPos">In the root's space.</param>
    public static void ShowSkillDetail(IEquipmentSkillInstance skillInstance, Vector2 clickPos)
    {
        var desc = LocalizedUtils.StringForKey(skillInstance.desc);
        Fill(skillInstance.passive, skillInstance.name, desc).iconNode.reload(skillInstance);
        UpdateInstancePos(clickPos);
    }

    /// <param name="clickPos">In the root's space.</param>
    public static void ShowSkillDetail(IEquipmentSkillConfig skillConfig, Vector2 clickPos)
    {
        Fill(skillConfig.passive, skillConfig.name, skillConfig.localizedDesc).iconNode.reload(skillConfig);
        UpdateInstancePos(clickPos);
    }

    protected override void OnCreated()
    {
        Touchable = false;
        Scope.On(UIRoot.Instance.TouchEnded, OnStageTouchEnd);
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

    private static void UpdateInstancePos(Vector2 clickPos)
    {
        var (bubble, root) = (Instance!, UIRoot.Instance);
        root.AddChild(bubble);
        bubble.SetPivot(0.5f, 1, asAnchor: true);
        var margin = new Vector2(bubble.Width / 2, bubble.Height);
        bubble.Position = Vector2.Max(Vector2.Min(clickPos - new Vector2(0, AboveFinger), root.Size - margin), margin);
        bubble.Visible = true;
    }

    private void OnStageTouchEnd() => Visible = false;
}
