namespace Game.Battle;

/// <summary>Which hits count when a foe counts hits.</summary>
internal static class FoeHits
{
    /// <summary>A strike of the weapon itself.</summary>
    public static bool IsPlainBlow(this UnitHurtParameters hit) => hit is { normal: true, normalSource: true };

    /// <summary>Anything that the weapon does, its skills too.</summary>
    public static bool IsByWeapon(this UnitHurtParameters hit) => hit.normalSource || hit.weaponSkillSource;
}
