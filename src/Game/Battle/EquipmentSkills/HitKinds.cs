namespace Game.Battle;

/// <summary>Conditions on a hit, for caps, costumes and sets.</summary>
internal static class HitKinds
{
    extension(UnitHurtParameters hit)
    {
        /// <summary>A strike is a normal attack with the weapon: no skill, and nothing that an attack has triggered.</summary>
        public bool IsStrike => hit.normal && hit.normalSource;

        public bool LandsOnFoe => hit.targetUnit is { group: UnitGroup.Foe };

        public bool IsStrikeOnFoe => hit.IsStrike && hit.LandsOnFoe;

        public bool IsStrikeOnLockedFoe => hit.IsStrikeOnFoe && hit.targetUnit.isLock;
    }
}
