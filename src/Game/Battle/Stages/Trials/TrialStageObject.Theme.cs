namespace Game.Battle;

/// <summary>Trials that favour one kind of weapon change the hero's attack for the run.</summary>
public partial class TrialStageObject
{
    /// <summary>What the theme adds to the attack with this <see cref="WeaponCategory"/>; less than 0 for others than its own.</summary>
    public virtual double ThemeBonus(int weaponType) => 0;

    /// <summary>The attack follows the weapon in the hero's hand.</summary>
    protected void reloadAdditional() =>
        SetThemeBonus(battleObject.hero?.curWeaponData is { } held ? ThemeBonus(held.config.weaponType) : 0);

    protected void SetThemeBonus(double rate) =>
        battleObject.hero?.setPropertyValue(BattleProperty.IndependentAttackRate, "themeBonus", rate);
}
