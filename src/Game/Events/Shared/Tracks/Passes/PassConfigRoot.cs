namespace Game.Events;

/// <summary>A pass: its tables of rewards, the order in which they take turns, and what its levels need.</summary>
public partial class PassConfigRoot<TTable> : SimpleConfigRoot<TTable> where TTable : TrackTableConfig, new()
{
    /// <summary>The price of one level in gems, in a pass that sells levels.</summary>
    [Read] public double levelPurchaseCost { get; private set; }

    /// <summary>The ids of the tables, in the order in which they take turns.</summary>
    [Read] public PassListConfig cycle { get; private set; } = new();

    /// <summary>What the levels need: entry n leads from level n to level n + 1.</summary>
    [Read] public PassListConfig active { get; private set; } = new();
}

public sealed partial class PassListConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];
}
