namespace Game.Meta;

/// <summary>A tech: a skill for one run. Most techs lend the book with the same id and give it its values.</summary>
public sealed partial class TechConfig : GrowthConfig
{
    public TechUpgradeConfig upgrade { get; } = new();

    /// <summary>The ids of the techs that this one grants, one more with each level.</summary>
    [Read] public List<int> list { get; private set; } = [];

    public List<TechConfig> techList { get; internal set; } = [];

    /// <summary>Whether it only works in warning areas, which auto-attack avoids.</summary>
    [Read] public bool warningSkill { get; private set; }

    /// <summary>The kind of bullets that its description mentions; null for none.</summary>
    public TechCategory? categoryObj { get; private set; }

    /// <summary>Set by the run that offers the tech.</summary>
    public int quality { get; set; }

    public int category => categoryObj?.id ?? TechCategory.none;

    public string categoryDesc => categoryObj?.desc ?? "";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        categoryObj = TechCategory.keys.FirstOrDefault(family => desc?.Contains(family.key) == true);
    }
}

public sealed class TechConfigRoot : SimpleConfigRoot<TechConfig>
{
    /// <summary>The ids of the techs that a run may offer, by the name of their pool.</summary>
    public Dictionary<string, List<int>> Pools { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        var pools = parameters.dictionaryValue("pool") ?? [];
        Pools = pools.Keys.ToDictionary(static name => name, name => pools.intListValue(name) ?? []);
        foreach (var tech in configList)
            tech.techList = [.. tech.list.Select(member => getConfig(member)).OfType<TechConfig>()];
    }
}
