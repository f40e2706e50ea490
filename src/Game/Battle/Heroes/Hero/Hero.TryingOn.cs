namespace Game.Battle;

/// <summary>
/// Trying loadouts on: only the hero can add up what they give. For that moment he has their effects, but not their looks. The player's loadouts and
/// pieces stay as they are, so nobody else notices, and there is nothing to save.
/// </summary>
public partial class Hero
{
    /// <summary>The loadout that he is trying on.</summary>
    private HeroSuitData? tried;

    /// <summary>The player's loadouts, with the one that the hero is trying on in place of its original.</summary>
    public IEnumerable<HeroSuitData> Loadouts => mainData.heroData.suitList.Select(own => own.id == tried?.id ? tried : own);

    /// <summary>Looks at the hero as he would begin his next fight in each of these loadouts, with nothing lent.</summary>
    public List<T> Wearing<T>(Func<T> look, params HeroSuitData[] suits) => AsFresh(() =>
    {
        var health = ins.currentHealth;
        var worn = equipmentInsList.FindAll(static piece => piece.enabled);
        var weapon = worn.Find(static piece => piece.config.isWeapon);
        var kept = worn.FindAll(piece => Array.TrueForAll(suits, suit => suit.equipments.ContainsValue(piece.instance)));
        if (weapon == null || !kept.Contains(weapon))
        {
            kept.Clear(); // what the others give depends on the weapon
            currentESkill?.skillIns.resetTriggerNum(); // he has just used it
            currentESkill = null;
            eSkills.Clear(); // each piece keeps its charges, so these are ready again at his next strike
        }

        var changed = worn.Except(kept).ToList();
        try
        {
            return suits.Select(suit =>
            {
                Change(suit, suit.equipments.Values.Select(InBattle));
                if (weapon != null && suit.weapon == null)
                    removeEquipmentEvent?.Invoke(weapon.instance); // ends some bonuses of the others
                return look();
            }).ToList();
        }
        finally
        {
            Change(null, worn);
            if (ins.currentHealth != health)
                ins.setCurrentHealth(health);
        }

        void Change(HeroSuitData? suit, IEnumerable<EquipmentIns> outfit)
        {
            tried = suit;
            changed.ForEach(StopEffects);
            changed = [.. outfit.Except(kept)];
            changed.ForEach(StartEffects);
            disableEquipmentSuit();
            StartSetBonus([.. kept, .. changed]);
            ChangeCostumeEffects();
            toggleWeaponEvent?.Invoke();
        }
    });

    /// <summary>Whether the bonuses of his books and blessings count: some runs ignore them.</summary>
    public void CountBooks(bool value)
    {
        foreach (var skill in skillManager.getAllSkills(all: true).OfType<GrowthSkill>().Where(static skill => skill is BookSkill or BlessSkill))
            skill.GivesBonuses = value;
    }

    private static EquipmentIns InBattle(EquipmentInstance piece)
    {
        if (piece.ins is { } known)
            return known;

        var made = new EquipmentIns(piece);
        made.start();
        return made;
    }
}
