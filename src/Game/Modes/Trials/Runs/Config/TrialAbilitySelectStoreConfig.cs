namespace Game.Modes;

/// <summary>The store within a run with abilities. Prices are in battle gold.</summary>
public sealed partial class TrialAbilitySelectStoreConfig : NSConfigObject
{
    /// <summary>The waves after which it opens.</summary>
    [Read] public List<int> pos { get; private set; } = [];

    [Read] public Dictionary<int, TrialAbilitySelectStoreItemConfig> item { get; private set; } = [];

    /// <summary>Its items for a hero with a base ability.</summary>
    public SimpleRewardListConfig reward1 { get; private set; } = [];

    /// <summary>Its items for a hero without one.</summary>
    public SimpleRewardListConfig reward2 { get; private set; } = [];

    /// <summary>Prices: the first line that fits an item's id or an ability's quality applies.</summary>
    public SimpleRewardListConfig cost { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward1 = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward1"));
        reward2 = new SimpleRewardListConfig(parameters?.GetValueOrDefault("reward2"));
        cost = new SimpleRewardListConfig(parameters?.GetValueOrDefault("cost"));
    }
}

public sealed partial class TrialAbilitySelectStoreItemConfig : NSConfigObject
{
    /// <summary>One of <see cref="TrialAbilitySelectStoreItemType"/>.</summary>
    [Read] public string? type { get; private set; }

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    [Read] public float rate { get; private set; }

    public DescObject descObj { get; private set; } = new(null);

    public string actualDesc => descObj.getResult();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        descObj = new DescObject(desc, refreshResult: true);
        descObj.add("[rate]", () => StringConvert.colorString(FloatConvert.rateString(rate)));
    }
}

public static class TrialAbilitySelectStoreItemType
{
    public const string recover = "recover";
    public const string attack = "attack";
}
