namespace Game.Store;

/// <summary>The patron cards, and the rewards that give days of them.</summary>
public sealed partial class PatronConfigRoot : SimpleConfigRoot<PatronConfig>
{
    /// <summary>By the number in the reward key: "patron1300".</summary>
    [Read("shopItem")] public Dictionary<int, PatronShopItemConfig> shopItems { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        var words = parameters.stringStringDictValue("skillDesc");
        foreach (var skill in configList.SelectMany(static card => card.skillList))
            skill.Words = words.GetValueOrDefault(skill.type);
        foreach (var item in shopItems.Values)
            item.patronObj = getConfig(item.objId);
    }
}

public sealed partial class PatronConfig : NSConfigObject
{
    [Read] public string? name { get; private set; }

    [Read("skills")] public List<PatronSkillConfig> skillList { get; private set; } = [];

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Patron, id);
}

/// <summary>A benefit of a card.</summary>
public sealed partial class PatronSkillConfig : NSObject
{
    [Read] public string type { get; private set; } = "";

    [Read] public double value { get; private set; }

    /// <summary>The source sentence for its type.</summary>
    public string? Words { get; set; }

    public string desc => Words == null ? "" : PerkText.Fill(LocalizedUtils.StringForKey(Words), value);

    public string ClassName => $"Patron{type[..1].ToUpperInvariant()}{type[1..]}SkillObj";
}

/// <summary>A number of days of a card.</summary>
public sealed partial class PatronShopItemConfig : NSConfigObject
{
    /// <summary>The card's id.</summary>
    [Read] public int objId { get; private set; }

    public PatronConfig? patronObj { get; set; }

    [Read] public int day { get; private set; }
}
