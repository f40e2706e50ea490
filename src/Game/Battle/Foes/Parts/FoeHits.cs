namespace Game.Battle;

/// <summary>Which hits count where a foe counts the hits on it.</summary>
internal static class FoeHits
{
    /// <summary>A normal strike of the weapon itself.</summary>
    public static bool IsPlainBlow(this UnitHurtParameters hit) => hit is { normal: true, normalSource: true };

    /// <summary>Any hit by the weapon, including those of its skills.</summary>
    public static bool IsByWeapon(this UnitHurtParameters hit) => hit.normalSource || hit.weaponSkillSource;
}
