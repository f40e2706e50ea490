namespace Game.Battle;

/// <summary>Settings of <see cref="FoeCounter3Skill"/>.</summary>
public sealed partial class FoeCounter3Config : FoeVolleyCounterConfig
{
    /// <summary>One of <see cref="FoeCounter3Type"/>.</summary>
    [Read] public string type { get; private set; } = FoeCounter3Type.active;

    /// <summary>The attacks during which hits count.</summary>
    [Read] public List<string> keys { get; private set; } = [];

    public List<BulletConfig?> bulletConfig { get; private set; } = [];

    [Read] public int signCount { get; private set; }

    [Read] public bool ignoreUI { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        bulletConfig = parameters.oneOrMoreBullets("bullet");
}

/// <summary>When hits count.</summary>
public static class FoeCounter3Type
{
    public const string active = "active";
    public const string attack = "attack";
}
