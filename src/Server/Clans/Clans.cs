using Game.Social;

namespace Server;

/// <param name="Role">One of <see cref="UserClanRole"/>.</param>
/// <param name="Exp">Experience that he has earned for the clan since he joined.</param>
internal sealed record Member(string User, int Clan, int Role, double Exp);

internal sealed record ClanRow(int Id, string Name, double Exp);

/// <summary>The members of the clans and their roles. Every clan call checks the caller's rights with <see cref="Require"/>.</summary>
internal static class Clans
{
    private const string Members = "SELECT user, clan, role, exp FROM clanMembers";

    /// <summary>The notice that a member gets about his new role: the numbers for which the game has texts.</summary>
    private static readonly Dictionary<int, int> NewsOfRole = new()
    {
        [UserClanRole.GM] = 7,
        [UserClanRole.Normal] = 8,
        [UserClanRole.Admin] = 9,
    };

    public static ClanRow? Find(SqliteConnection connection, int id) => connection
        .Rows("SELECT name, exp FROM clans WHERE id = ?1", row => new ClanRow(id, row.GetString(0), row.GetDouble(1)), id)
        .FirstOrDefault();

    public static Member? MemberOf(SqliteConnection connection, string user) =>
        connection.Rows($"{Members} WHERE user = ?1", Read, user).FirstOrDefault();

    /// <summary>Refuses a player without a clan, or in another one than his call names.</summary>
    public static Member Require(SqliteConnection connection, string user, int? clan = null) =>
        MemberOf(connection, user) is { } member && member.Clan == (clan ?? member.Clan)
            ? member
            : throw new Refusal(ClanErrorCode.UserNotInClan, "当前不在门派内");

    /// <summary>The members of a clan, those who joined first at the front.</summary>
    public static List<Member> MembersOf(SqliteConnection connection, int clan) =>
        connection.Rows($"{Members} WHERE clan = ?1 ORDER BY seniority", Read, clan);

    public static void Join(SqliteConnection connection, int clan, string user, int role)
    {
        connection.Run("INSERT INTO clanMembers (user, clan, role) VALUES (?1, ?2, ?3)", user, clan, role);
        connection.Run("DELETE FROM clanApplications WHERE user = ?1", user);
    }

    /// <summary>
    /// Removes a member. A leader is replaced by his <see cref="Heir"/>. The last one dissolves the clan.
    /// </summary>
    public static void Leave(SqliteConnection connection, Member member, int now)
    {
        connection.Run("DELETE FROM clanMembers WHERE user = ?1", member.User);
        connection.Run("DELETE FROM clanNews WHERE user = ?1", member.User);
        var others = MembersOf(connection, member.Clan);
        if (others.Count == 0)
            Dissolve(connection, member.Clan);
        else if (member.Role == UserClanRole.Admin)
            Appoint(connection, Heir(others).User, UserClanRole.Admin, now);
    }

    /// <summary>The next leader: the oldest elder, or else the oldest member.</summary>
    /// <param name="members">In the order of <see cref="MembersOf"/>.</param>
    public static Member Heir(List<Member> members) => members.Find(static member => member.Role == UserClanRole.GM) ?? members[0];

    /// <summary>Changes a member's role. The player is told with his next record of the clan.</summary>
    public static void Appoint(SqliteConnection connection, string user, int role, int now)
    {
        SetRole(connection, user, role);
        connection.Run("INSERT INTO clanNews (user, time, kind) VALUES (?1, ?2, ?3)", user, now, NewsOfRole[role]);
    }

    public static void SetRole(SqliteConnection connection, string user, int role) =>
        connection.Run("UPDATE clanMembers SET role = ?2 WHERE user = ?1", user, role);

    /// <summary>Keeps the requests for chips, because their askers may not have collected everything.</summary>
    private static void Dissolve(SqliteConnection connection, int clan)
    {
        connection.Run("DELETE FROM clans WHERE id = ?1", clan);
        ChatLog.Clear(connection, clan);
        foreach (var table in (string[])["clanApplications", "clanCounts", "clanBosses", "clanDamage", "clanFights"])
            connection.Run($"DELETE FROM {table} WHERE clan = ?1", clan);
    }

    private static Member Read(SqliteDataReader row) => new(row.GetString(0), row.GetInt32(1), row.GetInt32(2), row.GetDouble(3));
}
