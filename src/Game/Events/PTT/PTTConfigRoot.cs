namespace Game.Events;

/// <summary>The arena's themes, the order in which they come, and what the theme's weapon is worth.</summary>
public sealed partial class PTTConfigRoot : SimpleConfigRoot<PTTConfig>
{
    /// <summary>Ids of themes. The server begins with the first.</summary>
    [Read] public List<int> cycle { get; private set; } = [];

    /// <summary>The attack rate that a weapon of the theme's kind adds.</summary>
    [Read] public float themeAdditionalAttack { get; private set; }

    /// <summary>The attack rate that any other weapon adds, by tier counted from 1; a negative one lowers the attack.</summary>
    public LevelCountListObject otherThemeAdditionalAttack { get; private set; } = new();

    /// <param name="period">Counted from 1.</param>
    public PTTConfig? ThemeOf(int period) => getConfig(cycle.Count > 0 && period > 0 ? cycle[(period - 1) % cycle.Count] : 0);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foreach (var theme in configs.Values.Where(static theme => theme.pvpTiers.Count == 0))
            theme.ReadTiers(parameters);
        otherThemeAdditionalAttack = new LevelCountListObject(parameters.listValue("otherThemeAdditionalAttack"));
    }
}

/// <summary>A theme: the weapon that it favours, its trial and its tiers.</summary>
public sealed partial class PTTConfig : NSConfigObject
{
    /// <summary>The chapter mode of the trial in which it is fought.</summary>
    [Read] public ChapterMode trial { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>The category of the favoured weapon; 0 for none.</summary>
    [Read] public int weaponType { get; private set; }

    /// <summary>The arena's tiers, lowest first. A theme without any has those that stand beside the themes.</summary>
    public List<ChapterPvpTierConfig> pvpTiers { get; private set; } = [];

    /// <summary>The tiers by their level, counted from 0.</summary>
    public Dictionary<int, ChapterPvpTierConfig> pvpTierDict { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => ReadTiers(parameters);

    internal void ReadTiers(Dictionary<string, object?>? parameters)
    {
        pvpTiers = [.. parameters.objectListValue<ChapterPvpTierConfig>("pvpTier").OrderBy(static tier => tier.min)];
        foreach (var (level, tier) in pvpTiers.Index())
            (tier.level, tier.prev, tier.next) =
                (level, pvpTiers.ElementAtOrDefault(level - 1), pvpTiers.ElementAtOrDefault(level + 1));
        pvpTierDict = pvpTiers.ToDictionary(static tier => tier.level);
    }
}
