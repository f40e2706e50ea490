namespace Game.Store;

/// <summary>The patron cards, and the rewards that give days of them.</summary>
public sealed class PatronConfigRoot : SimpleConfigRoot<PatronConfig>
{
    /// <summary>By the number in the reward key: "patron1300".</summary>
    public Dictionary<int, PatronShopItemConfig> shopItems { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        var words = parameters.stringStringDictValue("skillDesc");
        foreach (var skill in configList.SelectMany(static card => card.skillList))
            skill.Words = words.GetValueOrDefault(skill.type);
        shopItems = parameters.objectDictValueByDict<PatronShopItemConfig>("shopItem");
        foreach (var item in shopItems.Values)
            item.patronObj = getConfig(item.objId);
    }
}

public sealed class PatronConfig : NSConfigObject
{
    public string? name { get; private set; }

    public List<PatronSkillConfig> skillList { get; private set; } = [];

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Patron, id);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        skillList = parameters.objectListValue<PatronSkillConfig>("skills");
    }
}

/// <summary>A benefit of a card.</summary>
public sealed class PatronSkillConfig : NSObject
{
    public string type { get; private set; } = "";

    public double value { get; private set; }

    /// <summary>The source sentence for its type.</summary>
    public string? Words { get; set; }

    public string desc => Words == null ? "" : PerkText.Fill(LocalizedUtils.StringForKey(Words), value);

    public string ClassName => $"Patron{type[..1].ToUpperInvariant()}{type[1..]}SkillObj";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", null) ?? "";
        value = parameters.doubleValue("value");
    }
}

/// <summary>A number of days of a card.</summary>
public sealed class PatronShopItemConfig : NSConfigObject
{
    /// <summary>The card's id.</summary>
    public int objId { get; private set; }

    public PatronConfig? patronObj { get; set; }

    public int day { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        objId = parameters.intValue("objId");
        day = parameters.intValue("day");
    }
}
