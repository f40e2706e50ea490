namespace Game.Battle;

/// <summary>The questions that caps, costumes and sets ask about a hit.</summary>
internal static class HitKinds
{
    extension(UnitHurtParameters hit)
    {
        /// <summary>A plain strike of the weapon: no skill, and nothing that a strike set off.</summary>
        public bool IsStrike => hit.normal && hit.normalSource;

        public bool LandsOnFoe => hit.targetUnit is { group: UnitGroup.Foe };

        public bool IsStrikeOnFoe => hit.IsStrike && hit.LandsOnFoe;

        public bool IsStrikeOnLockedFoe => hit.IsStrikeOnFoe && hit.targetUnit.isLock;
    }
}
