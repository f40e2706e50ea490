namespace Game.Meta;

/// <summary>Common base of books, techs and abilities: their texts, and the numbers that don't depend on the level.</summary>
public abstract partial class GrowthConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";

    /// <summary>The description once it is learned. The next two replace it before that and at the highest level.</summary>
    [Read] public string? desc { get; private set; }

    public string? unlockDesc { get; private set; }

    public string? maxLevelDesc { get; protected set; }

    /// <summary>The Focus that learning it costs.</summary>
    [Read] public float gainCost { get; private set; }

    /// <summary>What the hero needs for it to have any effect, in the words of <see cref="Battle.PickNeeds"/>.</summary>
    [Read("needs")] public List<string> Needs { get; private set; } = [];

    // Numbers that don't depend on the level. Each skill reads those that it needs.

    [Read] public float duration { get; private set; }

    [Read] public float interval { get; private set; }

    [Read] public float probability { get; private set; }

    [Read] public float attackRate { get; private set; }

    [Read("atime")] public float aTime { get; private set; }

    [Read("arange")] public float aRange { get; private set; }

    [Read("arate")] public float aRate { get; private set; }

    [Read("arate1")] public float aRate1 { get; private set; }

    [Read("arate2")] public float aRate2 { get; private set; }

    [Read("ahealthRate")] public float aHealthRate { get; private set; }

    [Read("ascale")] public float aScale { get; private set; } = 1;

    [Read("amul")] public float aMul { get; private set; }

    [Read("acooldown")] public float aCooldown { get; private set; }

    [Read] public int triggerCount { get; private set; }

    [Read("acount")] public int aCount { get; private set; }

    [Read("acount1")] public int aCount1 { get; private set; }

    [Read("acount2")] public int aCount2 { get; private set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        unlockDesc = parameters.stringValue("unlockDesc", desc);
        maxLevelDesc = parameters.stringValue("maxLevelDesc", desc);
    }
}
