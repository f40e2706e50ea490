namespace Game.Social;

/// <summary>Limits of all clans.</summary>
public static class Clan
{
    /// <summary>Largest number of members.</summary>
    public const int MaxCount = 15;

    /// <summary>Number of sets that a player may borrow in a day.</summary>
    public const int SuitUseLimitCount = 5;

    /// <summary>Largest number of open applications.</summary>
    public const int MostApplications = 30;

    /// <summary>Longest name in bytes of UTF-8.</summary>
    public const int LongestName = 20;

    /// <summary>The key under which clan experience is counted and uploaded.</summary>
    public const string ExpKey = "exp";
}

public static class UserClanRole
{
    public const int None = 0;
    public const int Admin = 1; // the leader
    public const int Normal = 2; // a disciple
    public const int GM = 3; // an elder

    /// <summary>Whether the role may answer applications and expel lower roles.</summary>
    public static bool Manages(int role) => role is Admin or GM;

    public static bool MayExpel(int role, int otherRole) => Manages(role) && otherRole != Admin && otherRole != role;
}
