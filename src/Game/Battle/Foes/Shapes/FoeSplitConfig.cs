namespace Game.Battle;

/// <summary>How the foe splits into smaller ones. Lists have an entry for each split.</summary>
public sealed class FoeSplitConfig : NSConfigObject
{
    public string? splitAnime { get; private set; }

    public string? combineAnime { get; private set; }

    /// <summary>Number of parts.</summary>
    public List<int> count { get; private set; } = [];

    public float time { get; private set; }

    /// <summary>Kinds of the parts; 0 joins them again instead.</summary>
    public List<int> foe { get; private set; } = [];

    public List<float> health { get; private set; } = [];

    public bool keepSize { get; private set; }

    public FoeSplitTriggerConfig trigger { get; private set; } = new();

    /// <summary>One of <see cref="FoeBuffShiftType"/>.</summary>
    public string? buffShiftType { get; private set; }

    /// <summary>How many splits there are. Joining the parts counts as one, too.</summary>
    public int max { get; private set; }

    /// <summary>How the parts are arranged, one of <see cref="FoeSplitType"/>.</summary>
    public List<string> splitType { get; private set; } = [];

    public List<float> splitRadius { get; private set; } = [];

    public List<bool> splitCenterIsHero { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        splitAnime = parameters.stringValue("splitAnime", null);
        combineAnime = parameters.stringValue("combineAnime", null);
        count = parameters.intListValue("count");
        time = parameters.floatValue("time");
        foe = parameters.intListValue("foe");
        health = parameters.floatListValue("health");
        keepSize = parameters.boolValue("keepSize");
        trigger = parameters.objectValue<FoeSplitTriggerConfig>("trigger");
        buffShiftType = parameters.stringValue("buffShiftType", null);
        max = parameters.intValue("max", count.Count);
        splitType = parameters.oneOrMore("splitType", static entry => ObjectConvert.toString(entry, "")!, FoeSplitType.Fan);
        splitRadius = parameters.oneOrMoreFloats("splitRadius", 2);
        splitCenterIsHero = parameters.oneOrMore("splitCenterIsHero", static entry => ObjectConvert.toBool(entry), false);
    }
}
