namespace Game.Modes;

/// <summary>The store within a run with abilities. Prices are in battle gold.</summary>
public sealed class TrialAbilitySelectStoreConfig : NSConfigObject
{
    /// <summary>The waves after which it opens.</summary>
    public List<int> pos { get; private set; } = [];

    public Dictionary<int, TrialAbilitySelectStoreItemConfig> item { get; private set; } = [];

    /// <summary>Its items for a hero with a base ability.</summary>
    public SimpleRewardListConfig reward1 { get; private set; } = [];

    /// <summary>Its items for a hero without one.</summary>
    public SimpleRewardListConfig reward2 { get; private set; } = [];

    /// <summary>Prices: the first line that fits an item's id or an ability's quality applies.</summary>
    public SimpleRewardListConfig cost { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        pos = parameters.intListValue("pos");
        item = parameters.objectDictValueByDict<TrialAbilitySelectStoreItemConfig>("item");
        reward1 = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward1"));
        reward2 = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward2"));
        cost = new SimpleRewardListConfig(parameters?.GetValueOrDefault("cost"));
    }
}

public sealed class TrialAbilitySelectStoreItemConfig : NSConfigObject
{
    /// <summary>One of <see cref="TrialAbilitySelectStoreItemType"/>.</summary>
    public string? type { get; private set; }

    public string? name { get; private set; }

    public string? desc { get; private set; }

    public float rate { get; private set; }

    public DescObject descObj { get; private set; } = new(null);

    public string actualDesc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", null);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        rate = parameters.floatValue("rate");
        descObj = new DescObject(desc, refreshResult: true);
        descObj.add("[rate]", () => StringConvert.colorString(FloatConvert.rateString(rate)));
    }
}

public static class TrialAbilitySelectStoreItemType
{
    public const string recover = "recover";
    public const string attack = "attack";
}
