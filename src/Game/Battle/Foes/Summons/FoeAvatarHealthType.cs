namespace Game.Battle;

/// <summary>What the health of its likenesses is to a foe.</summary>
public static class FoeAvatarHealthType
{
    public const int HealthNone = 0;

    /// <summary>They all live on the same.</summary>
    public const int HealthShare = 1;

    /// <summary>The death of one costs the foe as much as that one had.</summary>
    public const int HealthDeath = 2;

    /// <summary>What one loses, the foe loses.</summary>
    public const int HealthSplit = 3;

    /// <summary>They die with the foe.</summary>
    public const int HealthRemove = 4;

    /// <summary>The foe has as much as all of them together.</summary>
    public const int HealthClear = 5;

    /// <summary>As configuration calls them.</summary>
    public static readonly Dictionary<string, int> Types = new()
    {
        ["share"] = HealthShare, ["death"] = HealthDeath, ["split"] = HealthSplit, ["remove"] = HealthRemove, ["clear"] = HealthClear,
    };
}
