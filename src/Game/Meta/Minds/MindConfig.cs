namespace Game.Meta;

/// <summary>An inner art: its texts, its values by level, and the fixed numbers of its skill and task.</summary>
public sealed class MindConfig : NSConfigObject
{
    /// <summary>The <see cref="cal"/> of an art without a task.</summary>
    public const int NoCounter = -1;

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>The text after a reset.</summary>
    public string? resetDesc { get; private set; }

    /// <summary>The text before a reset.</summary>
    public string? resetDesc1 { get; private set; }

    public MindUpgradeConfig upgrade { get; } = new();

    public int aCount { get; private set; }

    public int aCount2 { get; private set; }

    /// <summary>The target of its task; 0 takes the level's "target".</summary>
    public int aTarget { get; private set; }

    /// <summary>The count that completes one step of its task.</summary>
    public int aTarget2 { get; private set; }

    public float aTime { get; private set; }

    public float aRate { get; private set; }

    public float aProbability { get; private set; }

    public int aLevel { get; private set; }

    public float amin { get; private set; }

    public float amax { get; private set; }

    /// <summary>The icon's picture: a page of its controller "type".</summary>
    public string? type { get; private set; }

    /// <summary>The resource in the corner of the icon: a key of <see cref="MindResource"/>.</summary>
    public string? Pays { get; private set; }

    /// <summary>How its task counts: one of <see cref="Cal"/>, or <see cref="NoCounter"/>.</summary>
    public int cal { get; private set; } = NoCounter;

    public string className { get; private set; } = "";

    /// <summary>If set, random rates are drawn as fractions instead of whole numbers.</summary>
    public string? rangeCountType { get; private set; }

    public bool canUpgradeTraining { get; private set; }

    /// <summary>Whether its task can be restarted at the top level. Such an art never unlocks the next pool.</summary>
    public bool canReset { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        name = parameters.stringValue("name", null);
        desc = parameters.stringValue("desc", null);
        resetDesc = parameters.stringValue("resetDesc", null);
        resetDesc1 = parameters.stringValue("resetDesc1", null);
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        aCount = parameters.intValue("acount");
        aCount2 = parameters.intValue("acount2");
        aTarget = parameters.intValue("atarget");
        aTarget2 = parameters.intValue("atarget2");
        aTime = parameters.floatValue("atime");
        aRate = parameters.floatValue("arate");
        aProbability = parameters.floatValue("aprobability");
        aLevel = parameters.intValue("alevel");
        amin = parameters.floatValue("amin");
        amax = parameters.floatValue("amax");
        type = parameters.stringValue("type", null);
        Pays = parameters.stringValue("pays", null);
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", NoCounter);
        className = parameters.stringValue("className", null) ?? $"MindSkill{id}";
        rangeCountType = parameters.stringValue("rangeCountType", null);
        canUpgradeTraining = parameters.boolValue("canUpgradeTraining");
        canReset = parameters.boolValue("canReset");
    }

    /// <summary>A random whole number in the art's range, both ends included.</summary>
    /// <param name="otherMax">Replaces <see cref="amax"/> unless it is 0.</param>
    public int getRangeInt(int otherMax) => IC.GetRandom((int)amin, otherMax < 1 ? (int)amax : otherMax);

    public float getRangeFloat(float otherMax) => rangeCountType == null
        ? getRangeInt((int)otherMax)
        : amin + ((otherMax > 0 ? otherMax : amax) - amin) * RandomSync.CCRANDOM_0_1;
}
