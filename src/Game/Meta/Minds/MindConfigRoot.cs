namespace Game.Meta;

/// <summary>All inner arts, and the pools in which they unlock.</summary>
public sealed partial class MindConfigRoot : SimpleConfigRoot<MindConfig>
{
    [Read("pool")] public Dictionary<int, MindPoolConfig> pools { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<MindPoolConfig> poolList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        poolList = pools.ById();
    }
}

public sealed partial class MindPoolConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    [Read] public string? title { get; private set; }

    /// <summary>The inner force that learning any of its arts costs.</summary>
    [Read] public int gainCost { get; private set; }
}
