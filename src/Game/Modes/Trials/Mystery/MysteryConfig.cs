namespace Game.Modes;

/// <summary>A mystery that hides behind one trial: what opens it, for how long, and what it may be fought for.</summary>
public sealed class MysteryConfig : NSConfigObject
{
    /// <summary>Of the trial whose tickets count.</summary>
    public string module { get; private set; } = "";

    public bool disable { get; private set; }

    /// <summary>The lowest level that counts, from 1.</summary>
    public int openFloor { get; private set; }

    /// <summary>So many tickets open it.</summary>
    public int count { get; private set; }

    /// <summary>In seconds.</summary>
    public int duration { get; private set; }

    /// <summary>The modules of the trials in which it may be played.</summary>
    public List<string> trial { get; private set; } = [];

    /// <summary>Ascending by floor.</summary>
    public List<MysteryQualityConfig> quality { get; private set; } = [];

    /// <summary>Keys of weapon types. The menu names the first while the mystery is closed.</summary>
    public List<string> weapon { get; private set; } = [];

    /// <summary>The first row also answers for floors below its own.</summary>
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

/// <summary>How likely each quality is from some floor on.</summary>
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
