namespace Game.Meta;

/// <summary>A prop. Its texts and pictures are in the object table.</summary>
public sealed class PropConfig : NSConfigObject
{
    /// <summary>One of <see cref="PropType"/>.</summary>
    public int type { get; private set; }

    public string? name { get; private set; }

    /// <summary>The number of units in one prop. For temporary boosts, these are units of time.</summary>
    public int count { get; private set; }

    /// <summary>The number of units for one use; 0 for permanent props.</summary>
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
