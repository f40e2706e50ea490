namespace Game.Battle;

/// <summary>Conditions on a hit, for those who count hits or answer them.</summary>
internal static class HitKinds
{
    extension(UnitHurtParameters hit)
    {
        /// <summary>A normal attack with the weapon: no skill, and nothing that an attack has triggered.</summary>
        public bool IsNormalAttack => hit.normal && hit.normalSource;

        /// <summary>Any hit by the weapon, including those of its skills.</summary>
        public bool IsByWeapon => hit.normalSource || hit.weaponSkillSource;

        public bool LandsOnFoe => hit.targetUnit is { group: UnitGroup.Foe };

        public bool IsNormalAttackOnFoe => hit.IsNormalAttack && hit.LandsOnFoe;

        public bool IsNormalAttackOnLockedFoe => hit.IsNormalAttackOnFoe && hit.targetUnit.isLock;
    }
}
