using System.Text;
using Game.Net;
using Game.Social;

namespace Server;

/// <summary>Founding, searching, joining and leaving a clan, and the members' roles.</summary>
internal sealed class ClanCalls(ServerDatabase database, ClanRecords records, ClanCalendar calendar, ChatLog chat) : IServerFeature
{
    private const int MostFound = 20;

    public void AddTo(CallBook calls)
    {
        calls.AllGet.Add("GetClan", async (call, _, all) => all.ClanData = await records.Own(call));
        calls.Add<ClanGetReq, ClanGetResp>(ClanHttp.Get, async (call, _) => new ClanGetResp { Data = await records.Own(call) });
        calls.Add<ClanSearchReq, ClanSearchResp>(ClanHttp.Search, Search);
        calls.Add<ClanApplyJoinReq, ClanApplyJoinResp>(ClanHttp.ApplyJoin, Apply);
        calls.Add<ClanUpdateRoleReq, ClanUpdateRoleResp>(ClanHttp.UpdateRole, ChangeRole);
        calls.Add<ClanCreateReq, ClanCreateResp>(ClanHttp.Create, async (call, request) => new ClanCreateResp
        {
            Data = await records.After(call, (connection, _) => Found(connection, call.User, request.Data?.Name ?? "")),
        });
        calls.Add<ClanReplyJoinReq, ClanReplyJoinResp>(ClanHttp.ReplyJoin, async (call, request) => new ClanReplyJoinResp
        {
            Data = await records.After(call, (connection, week) => Reply(connection, call.User, request, week)),
        });
        calls.Add<ClanQuitReq, ClanQuitResp>(ClanHttp.Quit, async (call, request) =>
        {
            var record = await records.After(call, (connection, _) => Remove(connection, call, request));
            chat.Wake(request.Data.Id);
            return new ClanQuitResp { Data = record };
        });
    }

    private static void Found(SqliteConnection connection, string user, string name)
    {
        if (Clans.MemberOf(connection, user) is { } member)
        {
            // The game repeats this call when the answer is lost.
            if (member.Role == UserClanRole.Admin && Clans.Find(connection, member.Clan)!.Name == name)
                return;

            throw new Refusal(ClanErrorCode.UserInClan);
        }

        if (!IsFit(name))
            throw new Refusal(ClanErrorCode.ClanCreateFail, "请换一个合适的名称");
        if (connection.Value<int>("SELECT id FROM clans WHERE name = ?1", name) != 0)
            throw new Refusal(ClanErrorCode.ClanCreateFail, "该门派名称已被使用");

        int id;
        do
            id = Random.Shared.Next(100_000_000, 1_000_000_000); // the search asks for nine digits
        while (Clans.Find(connection, id) != null);

        connection.Run("INSERT INTO clans (id, name) VALUES (?1, ?2)", id, name);
        Clans.Join(connection, id, user, UserClanRole.Admin);
    }

    /// <summary>Other players' screens show the name, so it must hold no markup and no invisible characters.</summary>
    private static bool IsFit(string name) =>
        !AccountRules.IsBlank(name) && Encoding.UTF8.GetByteCount(name) <= Clan.LongestName && name == name.Trim() && !AccountRules.HasBadWord(name)
        && !name.Any(letter => "[]<>".Contains(letter) || char.IsControl(letter)
            || char.GetUnicodeCategory(letter) == System.Globalization.UnicodeCategory.Format);

    private static void Reply(SqliteConnection connection, string user, ClanReplyJoinReq request, int week)
    {
        var own = Clans.Require(connection, user, request.Data?.Id ?? 0);
        if (!UserClanRole.Manages(own.Role))
            throw new Refusal(ClanErrorCode.ClanNoPermission);

        var (applicant, isAccepted) = (request.ReplyJoin?.UserId ?? "", request.ReplyJoin?.Reply == true);
        if (connection.Run("DELETE FROM clanApplications WHERE clan = ?1 AND user = ?2", own.Clan, applicant) == 0)
        {
            var isElsewhere = Clans.MemberOf(connection, applicant) is { } member && member.Clan != own.Clan;
            throw new Refusal(isElsewhere ? ClanErrorCode.UserInClan : ClanErrorCode.ClanApplyJoinNotFound);
        }

        if (!isAccepted)
            return;
        if (Clans.MembersOf(connection, own.Clan).Count >= Clan.MaxCount)
            throw new Refusal(ClanErrorCode.ClanMemReachMaxLimit);

        Clans.Join(connection, own.Clan, applicant, UserClanRole.Normal);
        ClanBosses.Close(connection, own.Clan, applicant, upTo: week - 1); // what he left behind here once is gone
    }

    private void Remove(SqliteConnection connection, Call call, ClanQuitReq request)
    {
        var own = Clans.Require(connection, call.User, request.Data?.Id ?? 0);
        var leaving = Fellow(connection, own, request.UserId);
        if (leaving != own && !UserClanRole.MayExpel(own.Role, leaving.Role))
            throw new Refusal(ClanErrorCode.ClanNoPermission);

        if (leaving == own) // his game can't tell it: when it knows, he may no longer write
            chat.Add(connection, own, new ChatWords(Notice: TimMsgObj.MsgIdQuit), call.Seconds);
        Clans.Leave(connection, leaving, call.Seconds);
    }

    private static Member Fellow(SqliteConnection connection, Member own, string user) =>
        Clans.MemberOf(connection, user) is { } other && other.Clan == own.Clan
            ? other : throw new Refusal(ClanErrorCode.ClanMemQuitClan);

    /// <summary>
    /// Recommends clans with free places. Of those that were active within a day, the most experienced come first: new guests can found any number.
    /// </summary>
    private async Task<ClanSearchResp> Search(Call call, ClanSearchReq request)
    {
        var week = await calendar.Week(call);
        return database.Read(connection =>
        {
            var ids = request.Type == (int)ClanSearchType.Id
                ? [request.Data?.Id ?? 0]
                : connection.Rows(
                    """
                    SELECT clan, max(max(lastLogin, lastActivity)) AS active
                    FROM clanMembers JOIN users ON users.id = user JOIN clans ON clans.id = clan GROUP BY clan HAVING count(*) < ?1
                    ORDER BY active > ?3 DESC, clans.exp DESC, active DESC, clan LIMIT ?2
                    """,
                    row => row.GetInt32(0), request.Type == (int)ClanSearchType.All ? int.MaxValue : Clan.MaxCount, MostFound, call.Seconds - 86400);
            var found = ids.Select(id => Clans.Find(connection, id)).OfType<ClanRow>();
            return new ClanSearchResp { Datas = { found.Select(clan => records.FromOutside(connection, clan, week.Number, call.User)) } };
        });
    }

    private Task<ClanApplyJoinResp> Apply(Call call, ClanApplyJoinReq request)
    {
        var (user, clan) = (call.User, request.Data?.Id ?? 0);
        return database.Write(connection =>
        {
            if (Clans.MemberOf(connection, user) != null)
                throw new Refusal(ClanErrorCode.UserInClan);
            if (Clans.Find(connection, clan) == null)
                throw new Refusal(ClanErrorCode.ClanApplyJoinFail);

            var applicants = connection.Rows("SELECT user FROM clanApplications WHERE clan = ?1", row => row.GetString(0), clan);
            if (applicants.Contains(user))
                throw new Refusal(ClanErrorCode.AlreadyApplied);
            if (applicants.Count >= Clan.MostApplications && !TakePlace(connection, clan, user))
                throw new Refusal(ClanErrorCode.ClanApplyJoinReachMaxLimit);

            connection.Run("INSERT INTO clanApplications (clan, user, time) VALUES (?1, ?2, ?3)", clan, user, call.Seconds);
            return new ClanApplyJoinResp();
        });
    }

    /// <summary>
    /// Drops the application of the youngest account for that of an older one. Who plays until clans open has an account of some days, and a crowd of
    /// new guests doesn't keep him out.
    /// </summary>
    private static bool TakePlace(SqliteConnection connection, int clan, string user) => connection.Run(
        """
        DELETE FROM clanApplications WHERE clan = ?1 AND user = (
            SELECT user FROM clanApplications JOIN users ON id = user WHERE clan = ?1 ORDER BY created DESC, time DESC LIMIT 1)
        AND (SELECT created FROM users WHERE id = user) > (SELECT created FROM users WHERE id = ?2)
        """,
        clan, user) > 0;

    /// <summary>Changes a member's role. A leader who hands over becomes an elder.</summary>
    private Task<ClanUpdateRoleResp> ChangeRole(Call call, ClanUpdateRoleReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            var own = Clans.Require(connection, user);
            if (own.Role != UserClanRole.Admin)
                throw new Refusal(ClanErrorCode.ClanNoPermission);

            var other = Fellow(connection, own, request.UserId);
            if (other == own || request.Role is not (UserClanRole.Admin or UserClanRole.Normal or UserClanRole.GM))
                throw new Refusal(ClanErrorCode.ClanUpdateRoleFail);

            if (request.Role != other.Role)
                Clans.Appoint(connection, other.User, request.Role, call.Seconds);
            if (request.Role == UserClanRole.Admin)
                Clans.SetRole(connection, user, UserClanRole.GM);
            return new ClanUpdateRoleResp();
        });
    }
}
