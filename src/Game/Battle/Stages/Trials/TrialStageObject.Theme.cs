namespace Game.Battle;

/// <summary>Trials that favour one kind of weapon change the hero's attack for the run.</summary>
public partial class TrialStageObject
{
    /// <summary>One of <see cref="WeaponCategory"/>; null with empty hands.</summary>
    protected int? HeldWeaponType => mainData.heroData?.suitData?.weapon?.config.weaponType;

    protected void SetThemeBonus(double rate) =>
        battleObject.hero?.setPropertyValue(BattleProperty.IndependentAttackRate, "themeBonus", rate);
}
