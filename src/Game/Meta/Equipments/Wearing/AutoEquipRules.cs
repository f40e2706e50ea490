namespace Game.Meta;

/// <summary>The best equipment for a loadout that no other loadout holds. Leaves amulets and rings to the player.</summary>
public sealed class AutoEquipRules(EquipmentDataRoot owned, EquipmentSuitDataRoot? sets, HeroData hero)
{
    /// <summary>The proposed pieces by slot; only slots where the loadout wears something else.</summary>
    public Dictionary<int, EquipmentInstance?> Propose(HeroSuitData suit)
    {
        var best = new Dictionary<int, EquipmentInstance?>();
        var weapon = BestWeapon(suit);
        var school = weapon?.config.weaponType ?? WeaponCategory.All;
        if (weapon != null)
            best[EquipmentSlot.Weapon] = weapon;

        // A set's own weapon must not replace one with more stars.
        foreach (var (type, piece) in sets?.getSuitData(suit, school, weapon?.quality ?? 0)?.suitInstances ?? [])
            best[type] = piece;

        foreach (var type in Equipment.AllZB.Where(type => !best.ContainsKey(type)))
        {
            if ((Best(suit, [school], type) ?? Best(suit, WeaponCategory.AllByZB, type)) is { } piece)
                best[type] = piece;
        }

        return best.Where(slot => slot.Value != suit.getInstance(slot.Key)).ToDictionary();
    }

    /// <summary>Keeps the loadout's weapon type, unless a type that no loadout uses has a better weapon.</summary>
    private EquipmentInstance? BestWeapon(HeroSuitData suit)
    {
        var unused = WeaponCategory.AllByWQ.Where(school => hero.suitList.All(other => other.weapon?.config.weaponType != school));
        var other = Best(suit, [.. unused], Equipment.Weapon);
        var own = suit.weapon == null ? null : Best(suit, [suit.weapon.config.weaponType], Equipment.Weapon);
        return (own == null || own.autoEquipValue2 < other?.autoEquipValue2 ? other : own) ?? suit.weapon;
    }

    private EquipmentInstance? Best(HeroSuitData suit, int[] schools, int type) =>
        owned.getEquipmentInstanceByAutoEquip(suit.id, schools, type);
}
