using Game.Net;

namespace Server;

/// <summary>The accounts that are bound to saved games: those with a name, and those of outside services.</summary>
internal sealed class Ties(ServerDatabase database, TimeZoneInfo zone)
{
    public static List<Dictionary<string, object>> Of(SqliteConnection connection, string user) => connection.Rows(
        "SELECT ?2, name FROM users WHERE id = ?1 AND name IS NOT NULL UNION ALL SELECT channel, account FROM ties WHERE user = ?1",
        row => new Dictionary<string, object>
        {
            ["aId"] = row.GetString(1), ["type"] = row.GetString(0), ["name"] = "", ["subType"] = 0, ["realName"] = false, ["adult"] = false,
        },
        user, AccountBindType.Name);

    public static string? Owner(SqliteConnection connection, string channel, string account) => channel == AccountBindType.Name
        ? NamedAccounts.Owner(connection, account)
        : connection.Value<string>("SELECT user FROM ties WHERE channel = ?1 AND account = ?2", channel, account);

    /// <summary>Binds a proven account to this player's game.</summary>
    public static void Tie(SqliteConnection connection, string channel, string account, string user)
    {
        if (channel != AccountBindType.Name)
            connection.Run("INSERT OR REPLACE INTO ties (channel, account, user) VALUES (?1, ?2, ?3)", channel, account, user);
        else if (NamedAccounts.Owner(connection, account) is { } owner)
            NamedAccounts.Move(connection, owner, user);
    }

    public static void Untie(SqliteConnection connection, string channel, string account, string user)
    {
        if (channel == AccountBindType.Name)
            NamedAccounts.Remove(connection, user, account);
        else
            connection.Run("DELETE FROM ties WHERE channel = ?1 AND account = ?2 AND user = ?3", channel, account, user);
    }

    /// <summary>Checks that an account belongs to the caller: by its password, or by its service's token.</summary>
    /// <returns>The player whose game it is bound to, or null.</returns>
    public string? Prove(string channel, string account, string token, DateTimeOffset now)
    {
        if (channel == AccountBindType.Name)
            return NamedAccounts.Prove(database, account, token, now);

        if (account == "" || !SignInProofs.Accept(channel, account, token))
            throw new Refusal(-1, "暂不支持该登录方式");

        return database.Read(connection => Owner(connection, channel, account));
    }

    /// <summary>How often the account has loaded its game since local midnight.</summary>
    public long LoginsToday(SqliteConnection connection, string channel, string account, DateTimeOffset now) =>
        connection.Value<long>("SELECT count FROM tieLogins WHERE channel = ?1 AND account = ?2 AND day = ?3", channel, account, Day(now));

    /// <summary>Counts a login, and refuses it when the day's limit is reached.</summary>
    public void CountLogin(SqliteConnection connection, string channel, string account, DateTimeOffset now)
    {
        var count = LoginsToday(connection, channel, account, now) + 1;
        if (count > AccountRules.LoginsADay)
            throw new Refusal(-1, "今日登录次数已用完，明日再来尝试吧");

        connection.Run(
            "INSERT OR REPLACE INTO tieLogins (channel, account, day, count) VALUES (?1, ?2, ?3, ?4)", channel, account, Day(now), count);
    }

    private int Day(DateTimeOffset now) => DateOnly.FromDateTime(TimeZoneInfo.ConvertTime(now, zone).DateTime).DayNumber;
}
