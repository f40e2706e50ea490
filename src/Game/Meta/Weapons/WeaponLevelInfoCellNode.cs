namespace EquipmentUI;

/// <summary>What one level gives. It lights up when the player first sees that he has reached it.</summary>
public partial class WeaponLevelInfoCellNode
{
    private WeaponData weaponData = null!;
    private int level;

    /// <summary>Whether the level is reached but hasn't lit up yet.</summary>
    public bool needPlayNewAnime => claimed.SelectedIndex == 0 && weaponData.level >= level;

    public void reload(WeaponData weaponData, EquipmentSkillConfig skillConfig)
    {
        (this.weaponData, level) = (weaponData, skillConfig.unlockLevel);
        skillNode.Url = skillConfig.iconUrl;
        levelLabel.Text = LocalizedUtils.Format("Lv.{0}", level);
        descLabel.Text = skillConfig.IsNamedSkill
            ? LocalizedUtils.Format("解锁技能{0}{1}", level, StringConvert.colorString(skillConfig.localizedName))
            : skillConfig.localizedDesc;
        isMilestone.SelectedIndex = level % WeaponLevelInfoWindow.Block == 0 ? 1 : 0;
        claimed.SelectedIndex = weaponData.viewedLevel >= level ? 1 : 0;
    }

    public void playNewAnime(bool needAni = true)
    {
        ani.Play();
        claimed.SelectedIndex = 1;
        if (needAni)
            UIEffect.Play("eft_ui_4", this, Size / 2);
    }
}
