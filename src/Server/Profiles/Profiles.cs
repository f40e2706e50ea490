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

        var kept = connection.Rows(
            "SELECT name, avatar, title, titleEnds, maxStage, houseLevel, stickers FROM profiles WHERE user = ?1",
            row => new Profile(
                user, row.GetString(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3),
                row.GetInt32(4), row.GetInt32(5), row.GetInt32(6)),
            user);
        var profile = kept.FirstOrDefault() ?? FromSave(connection, user);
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

        var (_, name, avatar, title, titleEnds, maxStage, houseLevel, stickers) = FromSave(connection, user, uploaded);
        connection.Run(
            """
            INSERT OR REPLACE INTO profiles (user, name, avatar, title, titleEnds, maxStage, houseLevel, stickers)
            VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8)
            """,
            user, name, avatar, title, titleEnds, maxStage, houseLevel, stickers);
    }

    private Profile FromSave(SqliteConnection connection, string user, IReadOnlyDictionary<string, byte[]>? uploaded = null)
    {
        var player = Table("player");
        var title = player["tltId"].Number;
        return new Profile(
            user, string.Concat(player["showName"].Text.EnumerateRunes().Take(LongestName)), player["avId"].Number, title,
            player["tlt"][title]["tt"].Number, Table("chapter")["data"][1]["maxStage"].Number, Table("house")["cpl"].Number,
            Table("sticker")["coc"].Number);

        SavedValue Table(string name) => SavedValue.Parse(uploaded?.GetValueOrDefault(name) ?? saves.Table(connection, user, name));
    }
}
