namespace Game.Meta;

/// <summary>A prop. Its texts and pictures are in the object table.</summary>
public sealed partial class PropConfig : NSConfigObject
{
    [Read] public PropType type { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>The number of units in one prop. For temporary boosts, these are units of time.</summary>
    [Read] public int count { get; private set; }

    /// <summary>The number of units for one use; 0 for permanent props.</summary>
    [Read] public int cost { get; private set; } = 1;
}

public sealed class PropConfigRoot : SimpleConfigRoot<PropConfig>;
