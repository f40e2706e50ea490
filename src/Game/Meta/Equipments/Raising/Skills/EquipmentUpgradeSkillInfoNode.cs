namespace EquipmentUI;

/// <summary>A weapon's skills to choose from, and the chosen one level by level.</summary>
public partial class EquipmentUpgradeSkillInfoNode
{
    public void reload(List<SkillSheet> skillList)
    {
        list.Fill(skillList, (EducationWeaponSkillCellNode cell, SkillSheet skill) =>
        {
            skill.Draw(cell.iconNode);
            cell.isLocked.SelectedIndex = skill.IsLocked ? 1 : 0;
            cell.Scope.On(cell.Clicked, () => Show(skill));
        });
        if (skillList.Count == 0)
            return;

        list.SelectedIndex = 0;
        Show(skillList[0]);
    }

    private void Show(SkillSheet skill)
    {
        (titleLabel.Text, descLabel.Text, levelLabel.Text) =
            (skill.Name, skill.Desc, LocalizedUtils.Format("等级{0}", skill.Level));
        skill.ShowSteps(upgradeInfoList);
    }
}
