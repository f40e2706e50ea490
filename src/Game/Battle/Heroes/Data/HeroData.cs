namespace Game.Battle;

/// <summary>The player's data of a hero: his loadouts of equipment and his costumes.</summary>
public partial class HeroData : UnitSimpleData<HeroConfig>
{
    private const string Suits = "suit";
    private const string Vanities = "vanity";
    private const string Lent = "loan";

    public event Action? LoanChanged;

    /// <summary>Whether the player has turned off the hero's remarks.</summary>
    [Saved] public bool mute { get; private set; }

    /// <summary>The loadout that the player has chosen for his trial; 0 before the first choice.</summary>
    [Saved] public int suitOfTrial { get; set; }

    /// <summary>The loadout to which he returns after a trial, and after the equipment tab; 0 while he wears it on the road.</summary>
    [Saved] public int suitOfRoad { get; set; }

    public Dictionary<int, HeroSuitData> suits { get; private set; } = null!;

    /// <summary>The costume outfits, by weapon category.</summary>
    public Dictionary<int, HeroVanitySuitData> vanities { get; private set; } = null!;

    /// <summary>The loadouts, ordered by id. Each knows its neighbours in a circle: the last is followed by the first.</summary>
    public HeroSuitData[] suitList { get; private set; } = [];

    /// <summary>The loadout that the hero is wearing.</summary>
    public HeroSuitData? suitData { get; private set; }

    public EquipmentInstance? weaponInstance { get; private set; }

    public HeroLoan? Loan
    {
        get;
        set
        {
            field = value;
            LoanChanged?.Invoke();
        }
    }

    /// <summary>A new hero for a game that has no table of heroes.</summary>
    public static HeroData Plain(int id)
    {
        var config = new HeroConfig();
        config.initialize(new Dictionary<string, object?>
        {
            ["id"] = id,
            ["basic"] = new Dictionary<string, object?> { ["health"] = 1000, ["attack"] = 100 },
        });
        var hero = new HeroData();
        hero.reloadByConfig(config);
        return hero;
    }

    public override void initialize()
    {
        base.initialize();
        suits = [];
        vanities = [];
        suitData = null;
        weaponInstance = null;
        Loan = null;
    }

    /// <summary>Takes the first selected loadout and its weapon as the current ones.</summary>
    public void updateSuitData()
    {
        if (Array.Find(suitList, static suit => suit.status == HeroSuitStatus.Select) is { } selected)
        {
            suitData = selected;
            weaponInstance = selected.weapon;
        }
        else
        {
            suitData ??= suitList.FirstOrDefault();
        }
    }

    public void updateWeaponInstance() => weaponInstance = suitData?.weapon;

    public void updateWeaponInstance(EquipmentInstance? instance) => weaponInstance = instance;

    /// <summary>The loadout with the best weapon; if none has a weapon, the one with the best equipment.</summary>
    public HeroSuitData? getBestSuitData() =>
        Best(static suit => suit.getInstance(EquipmentSlot.Weapon)?.level ?? 0, 0)
        ?? Best(static suit => suit.equipments.Values.Sum(static piece => piece.level), IC.NotFound);

    /// <summary>The outfits to which this costume belongs.</summary>
    public IEnumerable<HeroVanitySuitData> VanitySuitsFor(VanityData vanity) =>
        vanities.Values.Where(outfit => vanity.config.FitsAllWeapons || outfit.id == vanity.config.weaponType);

    public void equipVanity(VanityData vanity)
    {
        if (vanity.equiped)
            return;

        foreach (var outfit in VanitySuitsFor(vanity))
            outfit.addVanity(vanity, setEquip: true);
    }

    public void unequipVanity(VanityData vanity)
    {
        foreach (var outfit in VanitySuitsFor(vanity))
            outfit.removeVanity(vanity);
    }

    public void setMute(bool mute) => this.mute = mute;

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDict(Lent, Loan?.toCacheData());
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        MoveOldVanities(parameters.dictionaryValue(Vanities));
    }

    protected override void Load(Dictionary<string, object?>? saved)
    {
        loadUserDataByDict(saved, Suits, suits, config.suit);
        loadUserDataByDict(saved, Vanities, vanities, config.vanitySuit);
        if (saved.dictionaryValue(Lent) is not { } lent)
            return;

        Loan = new HeroLoan();
        Loan.reloadByData(lent, config);
    }

    protected override void updateValue()
    {
        base.updateValue();
        suitList = [.. suits.ById()];
        for (var i = 0; i < suitList.Length; i++)
        {
            suitList[i].next = suitList[(i + 1) % suitList.Length];
            suitList[i].prev = suitList[(i + suitList.Length - 1) % suitList.Length];
        }

        updateSuitData();
        if (suitData is not { weapon: null, next: { weapon: not null } armed } empty)
            return;

        empty.unselect();
        armed.select();
        suitData = armed;
    }

    /// <summary>Outfits that fit every weapon were once saved under another number. This moves them.</summary>
    private static void MoveOldVanities(Dictionary<string, object?>? saved)
    {
        var (old, now) = (ObjectConvert.toString(WeaponCategory.All, "")!, ObjectConvert.toString(WeaponCategory.Common, "")!);
        if (saved != null && saved.TryGetValue(old, out var worn))
            saved.TryAdd(now, worn);
    }

    private HeroSuitData? Best(Func<HeroSuitData, int> worth, int least)
    {
        HeroSuitData? best = null;
        foreach (var suit in suits.Values)
        {
            if (worth(suit) <= least)
                continue;

            best = suit;
            least = worth(suit);
        }

        return best;
    }
}
