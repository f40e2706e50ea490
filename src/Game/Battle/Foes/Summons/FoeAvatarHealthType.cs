namespace Game.Battle;

/// <summary>How the health of a foe's avatars depends on its own.</summary>
public static class FoeAvatarHealthType
{
    public const int HealthNone = 0;

    /// <summary>The foe and its avatars share one health.</summary>
    public const int HealthShare = 1;

    /// <summary>When an avatar dies, the foe loses as much health as that one had when it was unhurt.</summary>
    public const int HealthDeath = 2;

    /// <summary>The foe loses what an avatar loses.</summary>
    public const int HealthSplit = 3;

    /// <summary>The avatars die with the foe.</summary>
    public const int HealthRemove = 4;

    /// <summary>The foe has as much health as all avatars together, and loses what they lose.</summary>
    public const int HealthClear = 5;

    /// <summary>By their names in configuration.</summary>
    public static readonly Dictionary<string, int> Types = new()
    {
        ["share"] = HealthShare, ["death"] = HealthDeath, ["split"] = HealthSplit, ["remove"] = HealthRemove, ["clear"] = HealthClear,
    };
}
