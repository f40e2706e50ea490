namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter3Skill"/>.</summary>
public sealed class FoeCounter3Config : FoeVolleyCounterConfig
{
    /// <summary>One of <see cref="FoeCounter3Type"/>.</summary>
    public string type { get; private set; } = "";

    /// <summary>The attacks during which hits count.</summary>
    public List<string> keys { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    public int signCount { get; private set; }

    public bool ignoreUI { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.stringValue("type", FoeCounter3Type.active);
        keys = parameters.stringListValue("keys");
        bulletConfig = parameters.oneOrMoreBullets("bullet");
        signCount = parameters.intValue("signCount");
        ignoreUI = parameters.boolValue("ignoreUI");
    }
}

/// <summary>When hits count.</summary>
public static class FoeCounter3Type
{
    public const string active = "active";
    public const string attack = "attack";
}
