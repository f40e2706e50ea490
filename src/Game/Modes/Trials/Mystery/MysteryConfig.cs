namespace Game.Modes;

/// <summary>A mystery that is found in one trial: its condition, duration and possible equipment.</summary>
public sealed class MysteryConfig : NSConfigObject
{
    /// <summary>The trial whose tickets count.</summary>
    public string module { get; private set; } = "";

    public bool disable { get; private set; }

    /// <summary>The lowest level that counts, from 1.</summary>
    public int openFloor { get; private set; }

    /// <summary>The number of tickets that opens it.</summary>
    public int count { get; private set; }

    /// <summary>In seconds.</summary>
    public int duration { get; private set; }

    /// <summary>The trials in which it may be played.</summary>
    public List<string> trial { get; private set; } = [];

    /// <summary>Sorted by floor.</summary>
    public List<MysteryQualityConfig> quality { get; private set; } = [];

    /// <summary>Keys of weapon types. The menu shows the first one while the mystery is closed.</summary>
    public List<string> weapon { get; private set; } = [];

    /// <summary>The first row also applies to floors below its own.</summary>
    public MysteryQualityConfig getQualityConfig(int maxFloor) => quality.FindLast(row => row.floor <= maxFloor) ?? quality[0];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        module = parameters.stringValue("module", "")!;
        disable = parameters.boolValue("disable");
        openFloor = parameters.intValue("openFloor");
        count = parameters.intValue("count");
        duration = parameters.intValue("duration");
        trial = parameters.stringListValue("trial");
        quality = [.. parameters.objectListValue<MysteryQualityConfig>("quality").OrderBy(static row => row.floor)];
        weapon = parameters.stringListValue("weapon");
    }
}

/// <summary>The chances of the qualities from a floor on.</summary>
public sealed class MysteryQualityConfig : NSConfigObject
{
    public int floor { get; private set; }

    public List<MysteryQualityWeightConfig> weights { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        (floor, weights) = (parameters.intValue("floor"), parameters.objectListValue<MysteryQualityWeightConfig>("weights"));
}

public sealed class MysteryQualityWeightConfig : NSWeightObject
{
    public int quality { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        quality = parameters.intValue("quality");
    }
}
