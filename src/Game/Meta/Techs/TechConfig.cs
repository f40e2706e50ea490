namespace Game.Meta;

/// <summary>A tech is picked for one run. Most bring the book of their id and give it its numbers.</summary>
public sealed class TechConfig : GrowthConfig
{
    public TechUpgradeConfig upgrade { get; } = new();

    /// <summary>Ids of the techs that this one grants, one more with each level.</summary>
    public List<int> list { get; private set; } = [];

    public List<TechConfig> techList { get; internal set; } = [];

    /// <summary>It acts only on marked ground, which a hero who fights by himself keeps out of.</summary>
    public bool warningSkill { get; private set; }

    /// <summary>The family of shots that its description names.</summary>
    public TechCategory? categoryObj { get; private set; }

    /// <summary>For the run that offers it to set.</summary>
    public int quality { get; set; }

    public int category => categoryObj?.id ?? TechCategory.none;

    public string categoryDesc => categoryObj?.desc ?? "";

    public bool returnToPool => true;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        list = parameters.intListValue("list") ?? [];
        warningSkill = parameters.boolValue("warningSkill");
        categoryObj = TechCategory.keys.FirstOrDefault(family => desc?.Contains(family.key) == true);
    }
}

public sealed class TechConfigRoot : SimpleConfigRoot<TechConfig>
{
    /// <summary>The techs that a run may offer, by the name of their pool.</summary>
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
