namespace Game.Battle;

/// <summary>How the foe splits into smaller ones. Lists have an entry for each split.</summary>
public sealed partial class FoeSplitConfig : NSConfigObject
{
    [Read] public string? splitAnime { get; private set; }

    [Read] public string? combineAnime { get; private set; }

    /// <summary>Number of parts.</summary>
    [Read] public List<int> count { get; private set; } = [];

    [Read] public float time { get; private set; }

    /// <summary>Kinds of the parts; 0 joins them again instead.</summary>
    [Read] public List<int> foe { get; private set; } = [];

    [Read] public List<float> health { get; private set; } = [];

    [Read] public bool keepSize { get; private set; }

    [Read] public FoeSplitTriggerConfig trigger { get; private set; } = new();

    /// <summary>How many splits there are. Joining the parts counts as one, too.</summary>
    public int max { get; private set; }

    /// <summary>How the parts are arranged, one of <see cref="FoeSplitType"/>.</summary>
    public List<string> splitType { get; private set; } = [];

    public List<float> splitRadius { get; private set; } = [];

    public List<bool> splitCenterIsHero { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        max = parameters.intValue("max", count.Count);
        splitType = parameters.oneOrMore("splitType", static entry => ObjectConvert.toString(entry, "")!, FoeSplitType.Fan);
        splitRadius = parameters.oneOrMoreFloats("splitRadius", 2);
        splitCenterIsHero = parameters.oneOrMore("splitCenterIsHero", static entry => ObjectConvert.toBool(entry), false);
    }
}
