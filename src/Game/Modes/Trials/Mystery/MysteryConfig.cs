namespace Game.Modes;

/// <summary>A mystery that is found in one trial: its condition, duration and possible equipment.</summary>
public sealed partial class MysteryConfig : NSConfigObject
{
    /// <summary>The trial whose tickets count.</summary>
    [Read] public string module { get; private set; } = "";

    [Read] public bool disable { get; private set; }

    /// <summary>The lowest level that counts, from 1.</summary>
    [Read] public int openFloor { get; private set; }

    /// <summary>The number of tickets that opens it.</summary>
    [Read] public int count { get; private set; }

    /// <summary>In seconds.</summary>
    [Read] public int duration { get; private set; }

    /// <summary>The trials in which it may be played.</summary>
    [Read] public List<string> trial { get; private set; } = [];

    /// <summary>Sorted by floor.</summary>
    public List<MysteryQualityConfig> quality { get; private set; } = [];

    /// <summary>Keys of weapon types. The menu shows the first one while the mystery is closed.</summary>
    [Read] public List<string> weapon { get; private set; } = [];

    /// <summary>The first row also applies to floors below its own.</summary>
    public MysteryQualityConfig getQualityConfig(int maxFloor) => quality.FindLast(row => row.floor <= maxFloor) ?? quality[0];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        quality = [.. parameters.objectListValue<MysteryQualityConfig>("quality").OrderBy(static row => row.floor)];
}

/// <summary>The chances of the qualities from a floor on.</summary>
public sealed partial class MysteryQualityConfig : NSConfigObject
{
    [Read] public int floor { get; private set; }

    [Read] public List<MysteryQualityWeightConfig> weights { get; private set; } = [];
}

public sealed partial class MysteryQualityWeightConfig : NSWeightObject
{
    [Read] public int quality { get; private set; }
}
