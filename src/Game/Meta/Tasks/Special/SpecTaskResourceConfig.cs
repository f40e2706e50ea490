namespace Game.Meta;

/// <summary>What a special task boosts, and how strongly at each stage.</summary>
public sealed class SpecTaskResourceConfig : NSConfigObject
{
    /// <summary>"gold" or "honor"; also the page that screens show for it.</summary>
    public string type { get; private set; } = "";

    /// <summary>Ascending by stage.</summary>
    public List<SpecTaskResourceRateConfig> rate { get; private set; } = [];

    public string? propertyType { get; private set; }

    public int resourceType { get; private set; }

    /// <summary>A single row holds at every stage; otherwise there is no multiplier (0) before the first row.</summary>
    public float MultiplierAt(int stage) =>
        rate is [var only] ? only.count : rate.FindLast(row => stage >= row.stage)?.count ?? 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = parameters.stringValue("type", "")!;
        rate = parameters.objectListValue<SpecTaskResourceRateConfig>("rate");
        (propertyType, resourceType) = type switch
        {
            "gold" => (BattleProperty.SpecTaskGetCoinRate, Resource.Gold),
            "honor" => (BattleProperty.SpecTaskGetHonorRate, Resource.Honor),
            _ => (null, 0),
        };
    }
}

/// <summary>The multiplier <see cref="count"/> holds from <see cref="stage"/> on.</summary>
public sealed class SpecTaskResourceRateConfig : NSConfigObject
{
    public float count { get; private set; }

    public int stage { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        count = parameters.floatValue("count");
        stage = parameters.intValue("stage");
    }
}
