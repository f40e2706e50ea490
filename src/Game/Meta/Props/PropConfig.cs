namespace Game.Meta;

/// <summary>One prop. What the player reads and sees of it stands in the table of objects.</summary>
public sealed class PropConfig : NSConfigObject
{
    /// <summary>One of <see cref="PropType"/>.</summary>
    public int type { get; private set; }

    public string? name { get; private set; }

    /// <summary>The units that one prop is worth; for a timed one, units of time.</summary>
    public int count { get; private set; }

    /// <summary>The units that one use takes; 0 for a perk that is kept.</summary>
    public int cost { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.intValue("type");
        name = parameters.stringValue("name", null);
        count = parameters.intValue("count");
        cost = parameters.intValue("cost", 1);
    }
}

public sealed class PropConfigRoot : SimpleConfigRoot<PropConfig>;
