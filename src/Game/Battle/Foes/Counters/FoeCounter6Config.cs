namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter6Skill"/>.</summary>
public sealed class FoeCounter6Config : NSObject
{
    public string type { get; private set; } = "";

    /// <summary>Names of the attacks that bring shots.</summary>
    public List<string> keys { get; private set; } = [];

    /// <summary>Rhythms, each with the seconds before each of its shots.</summary>
    public List<List<float>> startTime { get; private set; } = [];

    public double attackRate { get; private set; }

    public int signCount { get; private set; }

    public BulletConfig? bulletConfig { get; private set; }

    public int warningSpriteType { get; private set; }

    /// <summary>How the rhythm is chosen, one of <see cref="FoeCounter6SeqType"/>.</summary>
    public string seqType { get; private set; } = "";

    public DotConfig? dot { get; private set; }

    /// <summary>Other shots and rhythms for single attacks.</summary>
    public Dictionary<string, FoeCounter6Config> attacks { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", FoeCounter6Type.attack);
        keys = parameters.stringListValue("keys");
        startTime = parameters.listsOrOne("startTime", static entry => ObjectConvert.toFloat(entry), 0);
        attackRate = parameters.doubleValue("attackRate", 1);
        signCount = parameters.intValue("signCount");
        bulletConfig = parameters.bulletValue("bullet", -1);
        warningSpriteType = UnitWarningSpriteType.Types.GetValueOrDefault(parameters.stringValue("warningSpriteType", "normal"));
        seqType = parameters.stringValue("seqType", FoeCounter6SeqType.Random);
        dot = parameters.objectIfThere<DotConfig>("dot");
        attacks = parameters.objectDictValueByStringDict<FoeCounter6Config>("attacks");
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
