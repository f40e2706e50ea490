namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter6Skill"/>.</summary>
public sealed partial class FoeCounter6Config : NSObject
{
    [Read] public string type { get; private set; } = FoeCounter6Type.attack;

    /// <summary>Names of the attacks that bring shots.</summary>
    [Read] public List<string> keys { get; private set; } = [];

    /// <summary>Rhythms, each with the seconds before each of its shots.</summary>
    public List<List<float>> startTime { get; private set; } = [];

    [Read] public double attackRate { get; private set; } = 1;

    [Read] public int signCount { get; private set; }

    [Read("bullet")] public BulletConfig? bulletConfig { get; private set; }

    public int warningSpriteType { get; private set; }

    /// <summary>How the rhythm is chosen, one of <see cref="FoeCounter6SeqType"/>.</summary>
    [Read] public string seqType { get; private set; } = FoeCounter6SeqType.Random;

    [Read] public DotConfig? dot { get; private set; }

    /// <summary>Other shots and rhythms for single attacks.</summary>
    [Read] public Dictionary<string, FoeCounter6Config> attacks { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        startTime = parameters.listsOrOne("startTime", static entry => ObjectConvert.toFloat(entry), 0);
        warningSpriteType = UnitWarningSpriteType.Types.GetValueOrDefault(parameters.stringValue("warningSpriteType", "normal"));
    }
}

public static class FoeCounter6Type
{
    public const string active = "active";
    public const string attack = "attack";
}

public static class FoeCounter6SeqType
{
    public const string Random = "random";
    public const string Sequence = "sequence";
}
