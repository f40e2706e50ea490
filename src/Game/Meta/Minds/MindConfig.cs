namespace Game.Meta;

/// <summary>One inner art: its texts, the numbers that grow with its level, and the fixed numbers of its skill and task.</summary>
public sealed class MindConfig : NSConfigObject
{
    /// <summary>The <see cref="cal"/> of an art without a task.</summary>
    public const int NoCounter = -1;

    public string? name { get; private set; }

    public string? desc { get; private set; }

    /// <summary>Shown after a reset.</summary>
    public string? resetDesc { get; private set; }

    /// <summary>Shown before a reset.</summary>
    public string? resetDesc1 { get; private set; }

    public MindUpgradeConfig upgrade { get; } = new();

    public int aCount { get; private set; }

    public int aCount2 { get; private set; }

    /// <summary>The target of its task; with 0 the level's "target" counts.</summary>
    public int aTarget { get; private set; }

    /// <summary>The threshold of one step of its task.</summary>
    public int aTarget2 { get; private set; }

    public float aTime { get; private set; }

    public float aRate { get; private set; }

    public float aProbability { get; private set; }

    public int aLevel { get; private set; }

    public float amin { get; private set; }

    public float amax { get; private set; }

    /// <summary>Its picture: a page of the icon's controller "type".</summary>
    public string? type { get; private set; }

    /// <summary>The resource in the corner of its icon: a key of <see cref="MindResource"/>.</summary>
    public string? Pays { get; private set; }

    /// <summary>One of <see cref="Cal"/>, or <see cref="NoCounter"/>.</summary>
    public int cal { get; private set; } = NoCounter;

    public string className { get; private set; } = "";

    /// <summary>When set, ranges are drawn as fractions instead of whole numbers.</summary>
    public string? rangeCountType { get; private set; }

    public bool canUpgradeTraining { get; private set; }

    /// <summary>At its highest level its task may be started anew. It then never counts towards opening the next pool.</summary>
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

    /// <summary>Both ends are included.</summary>
    /// <param name="otherMax">Takes the place of <see cref="amax"/> unless it is 0.</param>
    public int getRangeInt(int otherMax) => IC.GetRandom((int)amin, otherMax < 1 ? (int)amax : otherMax);

    public float getRangeFloat(float otherMax) => rangeCountType == null
        ? getRangeInt((int)otherMax)
        : amin + ((otherMax > 0 ? otherMax : amax) - amin) * RandomSync.CCRANDOM_0_1;
}
