using CommonUI;
using EquipmentUI;

namespace Game.Meta;

/// <summary>A skill as the panels show it: of one of the player's pieces, or of a kind of equipment, then at level 1.</summary>
public sealed record SkillSheet(
    string Name, string Desc, int Level, int MaxLevel, bool IsLocked, List<DescObject>? Steps, Action<SkillIconNode> Draw)
{
    public static SkillSheet Of(IEquipmentSkillInstance skill) =>
        new(skill.name, skill.desc, skill.level, skill.maxLevel, skill.isLock, skill.upgradeDescObjs, icon => icon.reload(skill));

    public static SkillSheet Of(IEquipmentSkillConfig skill) => new(
        LocalizedUtils.StringForKey(skill.name), skill.localizedDesc, 1, skill.maxLevel, false, skill.upgradeDescObjs,
        icon => icon.reload(skill));

    /// <summary>The effect of reaching a level.</summary>
    public static string StepText(int level, DescObject step) => LocalizedUtils.Format("等级{0}：{1}", level, step.getResult());

    /// <summary>Adds a row for each level from the second on; levels not yet reached look locked.</summary>
    public void ShowSteps(UIList list) =>
        list.Fill(Steps?.Take(MaxLevel - 1) ?? [], (EquipmentUpgradeSkillInfoCellNode row, DescObject step, int index) =>
        {
            row.Text = StepText(index + 2, step);
            row.isLocked.SelectedIndex = Level < index + 2 ? 1 : 0;
        });
}
