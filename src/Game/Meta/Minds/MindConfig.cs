namespace Game.Meta;

/// <summary>An inner art: its texts, its values by level, and the fixed numbers of its skill and task.</summary>
public sealed partial class MindConfig : NSConfigObject
{
    /// <summary>The <see cref="cal"/> of an art without a task.</summary>
    public const int NoCounter = -1;

    [Read] public string? name { get; private set; }

    [Read] public string? desc { get; private set; }

    /// <summary>The text after a reset.</summary>
    [Read] public string? resetDesc { get; private set; }

    /// <summary>The text before a reset.</summary>
    [Read] public string? resetDesc1 { get; private set; }

    public MindUpgradeConfig upgrade { get; } = new();

    [Read("acount")] public int aCount { get; private set; }

    [Read("acount2")] public int aCount2 { get; private set; }

    /// <summary>The target of its task; 0 takes the level's "target".</summary>
    [Read("atarget")] public int aTarget { get; private set; }

    /// <summary>The count that completes one step of its task.</summary>
    [Read("atarget2")] public int aTarget2 { get; private set; }

    [Read("atime")] public float aTime { get; private set; }

    [Read("arate")] public float aRate { get; private set; }

    [Read("aprobability")] public float aProbability { get; private set; }

    [Read("alevel")] public int aLevel { get; private set; }

    [Read] public float amin { get; private set; }

    [Read] public float amax { get; private set; }

    /// <summary>The icon's picture: a page of its controller "type".</summary>
    [Read] public string? type { get; private set; }

    /// <summary>The resource in the corner of the icon: a key of <see cref="MindResource"/>.</summary>
    [Read("pays")] public string? Pays { get; private set; }

    /// <summary>How its task counts: one of <see cref="Cal"/>, or <see cref="NoCounter"/>.</summary>
    public int cal { get; private set; } = NoCounter;

    public string className { get; private set; } = "";

    /// <summary>If set, random rates are drawn as fractions instead of whole numbers.</summary>
    [Read] public string? rangeCountType { get; private set; }

    [Read] public bool canUpgradeTraining { get; private set; }

    /// <summary>Whether its task can be restarted at the top level. Such an art never unlocks the next pool.</summary>
    [Read] public bool canReset { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        upgrade.initialize(parameters.dictionaryValue("upgrade"));
        cal = Cal.Cals.GetValueOrDefault(parameters.stringValue("cal", null) ?? "", NoCounter);
        className = parameters.stringValue("className", $"MindSkill{id}");
    }

    /// <summary>A random whole number in the art's range, both ends included.</summary>
    /// <param name="otherMax">Replaces <see cref="amax"/> unless it is 0.</param>
    public int getRangeInt(int otherMax) => IC.GetRandom((int)amin, otherMax < 1 ? (int)amax : otherMax);

    public float getRangeFloat(float otherMax) => rangeCountType == null
        ? getRangeInt((int)otherMax)
        : amin + ((otherMax > 0 ? otherMax : amax) - amin) * RandomSync.CCRANDOM_0_1;
}
