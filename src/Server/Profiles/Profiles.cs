using Game.Net;

namespace Server;

/// <summary>
/// Updates each player's <see cref="Profile"/> with his uploads, so that a list of players needs no saved games.
/// </summary>
internal sealed class Profiles(SaveStore saves, Sessions sessions)
{
    private const int LongestName = 32;

    private static readonly string[] Sources = ["player", "chapter", "house", "sticker"];

    /// <returns>Null for an unknown id.</returns>
    public Profile? Of(SqliteConnection connection, string user)
    {
        var known = connection.Rows(
            "SELECT lastLogin, lastActivity, number FROM users WHERE id = ?1", row => (row.GetInt32(0), row.GetInt32(1), row.GetInt32(2)), user);
        if (known is not [var (login, activity, number)])
            return null;

        var profile = Kept(connection, user) ?? FromSave(connection, user);
        return profile with
        {
            Name = AccountRules.IsBlank(profile.Name) ? $"{number}" : profile.Name,
            LastLogin = login,
            LastActivity = Math.Max(Math.Max(login, activity), sessions.UnsavedActivity(user)),
        };
    }

    public static bool Reads(string table) => Sources.Contains(table);

    /// <summary>Called after tables of a player were saved, in the same transaction.</summary>
    /// <param name="uploaded">The JSON of those that this class reads, by name.</param>
    public void Update(SqliteConnection connection, string user, IReadOnlyDictionary<string, byte[]> uploaded)
    {
        if (!uploaded.Keys.Any(Reads))
            return;

        var profile = Kept(connection, user) ?? FromSave(connection, user);
        foreach (var (table, json) in uploaded.Where(static table => Reads(table.Key)))
            profile = With(profile, table, json);
        connection.Run(
            """
            INSERT OR REPLACE INTO profiles (user, name, avatar, title, titleEnds, maxStage, houseLevel, stickers)
            VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8)
            """,
            user, profile.Name, profile.Avatar, profile.Title, profile.TitleEnds, profile.MaxStage, profile.HouseLevel, profile.Stickers);
    }

    private static Profile? Kept(SqliteConnection connection, string user) => connection.Rows(
        "SELECT name, avatar, title, titleEnds, maxStage, houseLevel, stickers FROM profiles WHERE user = ?1",
        row => new Profile(
            user, row.GetString(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3),
            row.GetInt32(4), row.GetInt32(5), row.GetInt32(6)),
        user).FirstOrDefault();

    /// <summary>The profile with what a saved table says of the player.</summary>
    private static Profile With(Profile profile, string table, byte[]? json)
    {
        var saved = SavedValue.Parse(json);
        return table switch
        {
            "player" => profile with
            {
                Name = string.Concat(saved["showName"].Text.EnumerateRunes().Take(LongestName)),
                Avatar = saved["avId"].Number,
                Title = saved["tltId"].Number,
                TitleEnds = saved["tlt"][saved["tltId"].Number]["tt"].Number,
            },
            "chapter" => profile with { MaxStage = saved["data"][1]["maxStage"].Number },
            "house" => profile with { HouseLevel = LevelsOf(saved["data"]) },
            "sticker" => profile with { Stickers = saved["coc"].Number },
            _ => throw new ArgumentException(table),
        };
    }

    /// <summary>All levels that the parts of his houses have now. A ruin takes one away.</summary>
    private static int LevelsOf(SavedValue houses) => (int)Math.Clamp(
        houses.ById.SelectMany(static house => house.Value["part"].ById).Sum(static part => (long)part.Value["upgrade"]["level"].Number),
        0, int.MaxValue);

    private Profile FromSave(SqliteConnection connection, string user) => Sources.Aggregate(
        new Profile(user, "", 0, 0, 0, 0, 0, 0), (profile, table) => With(profile, table, saves.Table(connection, user, table)));
}
