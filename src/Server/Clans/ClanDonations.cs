using Game.Net;
using Game.Social;

namespace Server;

/// <summary>Requests for chips and the gifts to them. The server only counts; the two games move the chips.</summary>
internal sealed class ClanDonations(
    ServerDatabase database, ClanCalendar calendar, Profiles profiles, GameTables tables) : IServerFeature
{
    private const string Gifts = "gifts";

    /// <summary>A request is open for a day, and listed as ended for two more.</summary>
    private const int OpenSeconds = 24 * 3600, ListedSeconds = 3 * OpenSeconds;

    /// <summary>Seconds for which the asker can collect his chips.</summary>
    private const int KeptSeconds = 30 * OpenSeconds;

    private ClanDonateConfig Limits => tables.Clans.donate;

    public void AddTo(CallBook calls)
    {
        calls.Add<ClanAddDonateReq, ClanAddDonateResp>(ClanHttp.AddDonate, Ask);
        calls.Add<ClanUpdateDonateReq, ClanUpdateDonateResp>(ClanHttp.UpdateDonate, Give);
    }

    /// <summary>The recent requests in the player's clan, and his own with uncollected gifts from any clan.</summary>
    public Dictionary<long, ClanDonateModel> SeenBy(SqliteConnection connection, string user, int clan, int now)
    {
        var requests = Requests(connection, "(clan = ?1 AND time > ?2) OR (user = ?3 AND time > ?4 AND count > 0)",
            clan, now - ListedSeconds, user, now - KeptSeconds);
        foreach (var request in requests)
        {
            var asker = Clans.MemberOf(connection, request.UserId);
            if (request.ClanId != clan || asker?.Clan != clan)
                request.EndTime = request.Time - 1; // nobody who sees it here can give to it
            if (request.EndTime >= now)
                (request.Name, request.Role) = (profiles.Of(connection, request.UserId)?.Name ?? "", asker!.Role);
        }

        return requests.ToDictionary(request => request.DonateId);
    }

    private static List<ClanDonateModel> Requests(
        SqliteConnection connection, string where, params ReadOnlySpan<object?> values) =>
        connection.Rows(
            $"SELECT id, clan, user, equipment, time, count FROM clanRequests WHERE {where}",
            row => new ClanDonateModel
            {
                DonateId = row.GetInt64(0),
                ClanId = row.GetInt32(1),
                UserId = row.GetString(2),
                EquipmentId = row.GetInt32(3),
                Time = row.GetInt32(4),
                EndTime = row.GetInt32(4) + OpenSeconds,
                ExpiredTime = row.GetInt32(4) + KeptSeconds,
                Count = row.GetInt32(5),
            },
            values);

    private static void ForgetOld(SqliteConnection connection, string user, int now)
    {
        const string Old = "FROM clanRequests WHERE user = ?1 AND time < ?2";
        connection.Run($"DELETE FROM clanGifts WHERE request IN (SELECT id {Old})", user, now - KeptSeconds);
        connection.Run($"DELETE {Old}", user, now - KeptSeconds);
    }

    private Task<ClanAddDonateResp> Ask(Call call, ClanAddDonateReq asked)
    {
        var (user, now) = (call.User, call.Seconds);
        return database.Write(connection =>
        {
            var clan = Clans.Require(connection, user).Clan;
            var running = Requests(connection, "user = ?1 AND time > ?2", user, now - OpenSeconds);

            // The same request again means that the first answer was lost.
            var id = running.Find(request => request.ClanId == clan && request.EquipmentId == asked.EquipmentId)?.DonateId;
            if (id == null && (running.Count >= Limits.addCountByDay || !tables.Donatable.Contains(asked.EquipmentId)))
                throw new Refusal(ClanErrorCode.ClanAddDonateFail);

            ForgetOld(connection, user, now);

            // Numbers follow the clock: games remember them for a month, also those of another server.
            id ??= connection.Value<long>(
                """
                INSERT INTO clanRequests (id, clan, user, equipment, time)
                SELECT max(coalesce(max(id), 0) + 1, ?4), ?1, ?2, ?3, ?4 FROM clanRequests RETURNING id
                """,
                clan, user, asked.EquipmentId, now);
            var all = SeenBy(connection, user, clan, now);
            return new ClanAddDonateResp { Data = all[id.Value], Donates = { all } };
        });
    }

    private Task<ClanUpdateDonateResp> Give(Call call, ClanUpdateDonateReq gift)
    {
        var (user, now) = (call.User, call.Seconds);
        return database.Write(connection =>
        {
            // First of all: this refusal also tells the game that a gift has arrived whose answer was lost, maybe days ago or in another clan.
            var given = connection.Value<int>(
                "SELECT count(*) FROM clanGifts WHERE request = ?1 AND user = ?2", gift.DonateId, user);
            if (given >= Limits.updateLimit)
                throw new Refusal(ClanErrorCode.ClanUpdateDonateReachEachUserMaxLimit);

            var clan = Clans.Require(connection, user).Clan;
            if (Requests(connection, "id = ?1 AND clan = ?2", gift.DonateId, clan) is not [var request]
                || request.UserId == user || request.EndTime < now || request.EquipmentId != gift.EquipmentId || gift.Count != 1)
                throw new Refusal(ClanErrorCode.ClanUpdateDonateFail);

            if (calendar.Used(connection, user, Gifts, now) >= Limits.donateCountByDay)
                throw new Refusal(ClanErrorCode.ClanUpdateDonateFail);
            if (Clans.MemberOf(connection, request.UserId)?.Clan != clan)
                throw new Refusal(ClanErrorCode.ClanUpdateDonateMemQuitClan);
            if (request.Count >= Limits.maxCount)
                throw new Refusal(ClanErrorCode.ClanUpdateDonateReachMaxLimit);

            connection.Run("INSERT INTO clanGifts (request, user) VALUES (?1, ?2)", gift.DonateId, user);
            connection.Run("UPDATE clanRequests SET count = count + 1 WHERE id = ?1", gift.DonateId);
            calendar.Use(connection, user, Gifts, now);
            return new ClanUpdateDonateResp { Donates = { SeenBy(connection, user, clan, now) } };
        });
    }
}
