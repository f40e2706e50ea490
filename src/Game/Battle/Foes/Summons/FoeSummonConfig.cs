namespace Game.Battle;

/// <summary>The foes that a foe summons, in waves.</summary>
public sealed class FoeSummonConfig : NSObject
{
    public List<FoeSummonUnitConfig> foe { get; private set; } = [];

    /// <summary>The summoned foes become avatars of their summoner.</summary>
    public bool avatar { get; private set; }

    public bool needRelevance { get; private set; }

    public bool isGroup { get; private set; }

    /// <summary>Seconds after which no more waves come.</summary>
    public float duration { get; private set; }

    /// <summary>Seconds between two waves.</summary>
    public float interval { get; private set; }

    public int count { get; private set; }

    /// <summary>How many of them there can be at the same time; 0 for no limit.</summary>
    public int max { get; private set; }

    /// <summary>One of <see cref="FoeAvatarHealthType"/>.</summary>
    public int avatarHeathType { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        foe = parameters.objectListValue<FoeSummonUnitConfig>("foe");
        avatar = parameters.boolValue("avatar");
        needRelevance = parameters.boolValue("needRelevance", true);
        isGroup = parameters.boolValue("isGroup");
        duration = parameters.floatValue("duration");
        interval = parameters.floatValue("interval");
        count = parameters.intValue("count");
        max = parameters.intValue("max");
        avatarHeathType = FoeAvatarHealthType.Types.GetValueOrDefault(parameters.stringValue("avatarHeathType", ""));
    }
}
