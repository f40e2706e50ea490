namespace Server;

/// <summary>The contributions of a clan's members in one week, by key. They stay when a member leaves.</summary>
internal sealed class ClanCounts(List<(string User, string Key, double Count)> rows)
{
    public static ClanCounts Of(SqliteConnection connection, int clan, int week) => new(connection.Rows(
        "SELECT user, key, count FROM clanCounts WHERE clan = ?1 AND period = ?2",
        row => (row.GetString(0), row.GetString(1), row.GetDouble(2)), clan, week));

    public bool HasAny(string user) => rows.Exists(row => row.User == user);

    public double Total(string key) => rows.Where(row => row.Key == key).Sum(row => row.Count);

    public double By(string user, string key) => rows.Find(row => row.Key == key && row.User == user).Count;
}
