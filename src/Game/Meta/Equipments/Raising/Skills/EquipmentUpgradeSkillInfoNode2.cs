namespace EquipmentUI;

/// <summary>The cap of a piece of gear, level by level.</summary>
public partial class EquipmentUpgradeSkillInfoNode2
{
    public void reload(List<SkillSheet> skillList)
    {
        if (skillList is not [var cap, ..])
        {
            descLabel.Text = LocalizedUtils.StringForKey("只是一件平平无奇的装备");
            return;
        }

        (descLabel.Text, levelLabel.Text) = (cap.Desc, LocalizedUtils.Format("等级{0}/{1}", cap.Level, cap.MaxLevel));
        cap.ShowSteps(upgradeInfoList);
    }
}
