namespace Game.Events;

/// <summary>A pass: its tables of rewards, the order in which they take turns, and what its levels need.</summary>
public class PassConfigRoot<TTable> : SimpleConfigRoot<TTable> where TTable : TrackTableConfig, new()
{
    /// <summary>The price of one level in gems, in a pass that sells levels.</summary>
    public double levelPurchaseCost { get; private set; }

    /// <summary>The ids of the tables, in the order in which they take turns.</summary>
    public PassListConfig cycle { get; private set; } = new();

    /// <summary>What the levels need: entry n leads from level n to level n + 1.</summary>
    public PassListConfig active { get; private set; } = new();

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        levelPurchaseCost = parameters.doubleValue("levelPurchaseCost");
        cycle = parameters.objectValue<PassListConfig>("cycle");
        active = parameters.objectValue<PassListConfig>("active");
    }
}

public sealed class PassListConfig : NSConfigObject
{
    public List<int> list { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list") ?? [];
    }
}
