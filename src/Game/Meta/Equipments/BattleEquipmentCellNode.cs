using System.Globalization;

namespace EquipmentSkillUI;

/// <summary>One of the hero's weapons in battle, with the player's level and experience in its kind.</summary>
public sealed partial class BattleEquipmentCellNode
{
    private int shownLevel;

    public EquipmentInstance? instance { get; private set; }

    /// <summary>With null the cell keeps its last picture; the caller hides it.</summary>
    public void reload(EquipmentInstance? instance)
    {
        this.instance = instance;
        shownLevel = -1;
        if (instance == null)
            return;

        weaponType.SelectedIndex = instance.config.weaponType - 1;
        quality.SelectedIndex = Math.Min(instance.config.quality.qu, quality.PageCount - 1);
        icon.Url = instance.config.url;
    }

    public void update()
    {
        if (instance?.weapon is not { } weapon)
            return;

        expBar.FillAmount = weapon.expFloatProgress;
        if (weapon.level == shownLevel)
            return;

        shownLevel = weapon.level;
        titleLabel.Text = weapon.level.ToString(CultureInfo.InvariantCulture);
    }
}
