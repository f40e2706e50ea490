namespace Game.Meta;

/// <summary>The resource that a special task raises, and the multiplier by stage.</summary>
public sealed partial class SpecTaskResourceConfig : NSConfigObject
{
    /// <summary>"gold" or "honor"; also the name of the controller page that shows it.</summary>
    [Read] public string type { get; private set; } = "";

    /// <summary>Ascending by stage.</summary>
    [Read] public List<SpecTaskResourceRateConfig> rate { get; private set; } = [];

    public string? propertyType { get; private set; }

    public int resourceType { get; private set; }

    /// <summary>The multiplier at a stage; 0 before the first row. If there is only one row, it applies to all stages.</summary>
    public float MultiplierAt(int stage) =>
        rate is [var only] ? only.count : rate.FindLast(row => stage >= row.stage)?.count ?? 0;

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (propertyType, resourceType) = type switch
        {
            "gold" => (BattleProperty.SpecTaskGetCoinRate, Resource.Gold),
            "honor" => (BattleProperty.SpecTaskGetHonorRate, Resource.Honor),
            _ => (null, 0),
        };
}

/// <summary>A multiplier (<see cref="count"/>) that applies from a stage on.</summary>
public sealed partial class SpecTaskResourceRateConfig : NSConfigObject
{
    [Read] public float count { get; private set; }

    [Read] public int stage { get; private set; }
}
