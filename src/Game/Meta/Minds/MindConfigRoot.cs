namespace Game.Meta;

/// <summary>All inner arts, and the pools in which they unlock.</summary>
public sealed class MindConfigRoot : SimpleConfigRoot<MindConfig>
{
    public Dictionary<int, MindPoolConfig> pools { get; private set; } = [];

    /// <summary>Ascending by id.</summary>
    public List<MindPoolConfig> poolList { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        pools = parameters.objectDictValueByDict<MindPoolConfig>("pool");
        poolList = pools.ById();
    }
}

public sealed class MindPoolConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public string? title { get; private set; }

    /// <summary>The inner force that learning any of its arts costs.</summary>
    public int gainCost { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list") ?? [];
        title = parameters.stringValue("title", null);
        gainCost = parameters.intValue("gainCost");
    }
}
