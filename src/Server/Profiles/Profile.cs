using System.Globalization;

namespace Server;

/// <summary>
/// A player as shown to friends and clans and on boards. Everything but the times comes from his game unchecked, so no reward may depend on it.
/// </summary>
/// <param name="TitleEnds">In server seconds; -1 for never.</param>
internal sealed record Profile(
    string User, string Name, int Avatar, int Title, int TitleEnds, int MaxStage, int HouseLevel, int Stickers)
{
    public int LastLogin { get; init; }

    /// <summary>Time of his last call of any kind.</summary>
    public int LastActivity { get; init; }

    /// <summary>The values for the "infos" of a message.</summary>
    public Dictionary<string, string> Infos => new Dictionary<string, int>
    {
        ["maxStage"] = MaxStage,
        ["houseLevel"] = HouseLevel,
        ["stickerOwnCount"] = Stickers,
        ["lastLoginTime"] = LastLogin,
        ["lpt"] = LastActivity,
    }.ToDictionary(info => info.Key, info => info.Value.ToString(CultureInfo.InvariantCulture));
}
