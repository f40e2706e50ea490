namespace Game.Meta;

/// <summary>Common base of books, techs and abilities: their texts, and the numbers that don't depend on the level.</summary>
public abstract class GrowthConfig : NSConfigObject
{
    public string name { get; private set; } = "";

    /// <summary>The description once it is learned. The next two replace it before that and at the highest level.</summary>
    public string? desc { get; private set; }

    public string? unlockDesc { get; private set; }

    public string? maxLevelDesc { get; protected set; }

    /// <summary>The Focus that learning it costs.</summary>
    public float gainCost { get; private set; }

    /// <summary>What the hero needs for it to have any effect, in the words of <see cref="Battle.PickNeeds"/>.</summary>
    public List<string> Needs { get; private set; } = [];

    // Numbers that don't depend on the level. Each skill reads those that it needs.

    public float duration { get; private set; }

    public float interval { get; private set; }

    public float probability { get; private set; }

    public float attackRate { get; private set; }

    public float aTime { get; private set; }

    public float aRange { get; private set; }

    public float aRate { get; private set; }

    public float aRate1 { get; private set; }

    public float aRate2 { get; private set; }

    public float aHealthRate { get; private set; }

    public float aScale { get; private set; }

    public float aMul { get; private set; }

    public float aCooldown { get; private set; }

    public int triggerCount { get; private set; }

    public int aCount { get; private set; }

    public int aCount1 { get; private set; }

    public int aCount2 { get; private set; }

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", "");
        desc = parameters.stringValue("desc", null);
        unlockDesc = parameters.stringValue("unlockDesc", desc);
        maxLevelDesc = parameters.stringValue("maxLevelDesc", desc);
        gainCost = parameters.floatValue("gainCost");
        Needs = parameters.stringListValue("needs");
        duration = parameters.floatValue("duration");
        interval = parameters.floatValue("interval");
        probability = parameters.floatValue("probability");
        attackRate = parameters.floatValue("attackRate");
        aTime = parameters.floatValue("atime");
        aRange = parameters.floatValue("arange");
        aRate = parameters.floatValue("arate");
        aRate1 = parameters.floatValue("arate1");
        aRate2 = parameters.floatValue("arate2");
        aHealthRate = parameters.floatValue("ahealthRate");
        aScale = parameters.floatValue("ascale", 1);
        aMul = parameters.floatValue("amul");
        aCooldown = parameters.floatValue("acooldown");
        triggerCount = parameters.intValue("triggerCount");
        aCount = parameters.intValue("acount");
        aCount1 = parameters.intValue("acount1");
        aCount2 = parameters.intValue("acount2");
    }
}
