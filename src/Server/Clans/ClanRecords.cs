using System.Collections.Concurrent;
using System.Globalization;
using Game.Events;
using Game.Social;

namespace Server;

/// <summary>Builds the clan records for players: the full one of their own clan, and what the search shows of others.</summary>
internal sealed class ClanRecords(
    ServerDatabase database, ClanCalendar calendar, ClanBosses bosses, ClanDonations donations, Profiles profiles,
    Outfits outfits, GameTables tables, ChatLog chat)
{
    private const int Fortnight = 14 * 24 * 3600;

    /// <summary>
    /// The members' equipment by user, with the state of the save that it was read from. An open clan page asks for 15 of them every few seconds.
    /// </summary>
    private readonly ConcurrentDictionary<string, (long State, Outfits.Outfit Outfit)> knownOutfits = new();

    /// <summary>Makes a change, which gets the current period, and answers with the caller's clan afterwards.</summary>
    public async Task<ClanModel> After(Call call, Action<SqliteConnection, int> change)
    {
        var week = await calendar.Week(call);
        await database.Write(connection =>
        {
            change(connection, week.Number);
            ReplaceAbsentLeader(connection, call, week);
            return true;
        });
        return await Own(call);
    }

    /// <summary>The caller's clan; its id is 0 if he has none. Changes of his membership are reported in one answer only.</summary>
    public async Task<ClanModel> Own(Call call)
    {
        var (user, week) = (call.User, await calendar.Week(call));
        var clan = database.Read(connection => FromInside(connection, user, week, call.Seconds));
        if (database.Read(connection => connection.Value<bool>("SELECT 1 FROM clanNews WHERE user = ?1", user)))
            clan.Msgs.Add(await database.Write(connection => TakeNews(connection, user)));
        return clan;
    }

    /// <summary>Of the applications, it contains only that of the player who looks.</summary>
    public ClanModel FromOutside(SqliteConnection connection, ClanRow clan, int week, string user)
    {
        var model = Outline(connection, clan, ClanCounts.Of(connection, clan.Id, week));
        if (connection.Value<bool>("SELECT 1 FROM clanApplications WHERE clan = ?1 AND user = ?2", clan.Id, user))
            model.ApplyJoins.Add(new ClanMemModel { UserId = user });
        return model;
    }

    /// <summary>
    /// Hands the lead on to one who played last week if the leader has missed that week and the one before. He stays as an elder. Without this, a clan
    /// that has no elders could never admit anybody again.
    /// </summary>
    private void ReplaceAbsentLeader(SqliteConnection connection, Call call, OpenPeriod week)
    {
        if (Clans.MemberOf(connection, call.User) is not { } caller)
            return;

        var members = Clans.MembersOf(connection, caller.Clan);
        var leader = members.Find(static member => member.Role == UserClanRole.Admin)!;
        if (profiles.Of(connection, leader.User)!.LastActivity >= week.Begins - Fortnight)
            return;

        var lastWeek = ClanCounts.Of(connection, caller.Clan, week.Number - 1);
        if (lastWeek.HasAny(leader.User) || ClanCounts.Of(connection, caller.Clan, week.Number - 2).HasAny(leader.User))
            return; // the server was off: weeks count only while it runs

        members.RemoveAll(member => member == leader || !lastWeek.HasAny(member.User));
        if (members.Count == 0)
            return; // nobody played, maybe because the server was off

        var heir = Clans.Heir(members).User;
        Clans.SetRole(connection, leader.User, UserClanRole.GM);
        TakeNews(connection, leader.User); // he may not have read yet that he was made the leader
        Clans.Appoint(connection, heir, UserClanRole.Admin, call.Seconds);
        chat.Add(connection, leader, new ChatWords(profiles.Of(connection, heir)!.Name, TimMsgObj.MsgIdUpdateRoleToAdmin), call.Seconds);
    }

    private static string Text(double number) => number.ToString("0.##", CultureInfo.InvariantCulture);

    private static List<ClanMessageModel> TakeNews(SqliteConnection connection, string user)
    {
        var news = connection.Rows("SELECT time, kind FROM clanNews WHERE user = ?1 ORDER BY id",
            row => new ClanMessageModel { UserId = user, TimeStamp = row.GetInt32(0), MId = row.GetInt32(1) }, user);
        connection.Run("DELETE FROM clanNews WHERE user = ?1", user);
        return news;
    }

    private ClanModel Outline(SqliteConnection connection, ClanRow clan, ClanCounts counts)
    {
        var model = new ClanModel { Id = clan.Id, Name = clan.Name, Exp = clan.Exp, Lv = tables.Clans.LevelOf(clan.Exp).level };
        foreach (var member in Clans.MembersOf(connection, clan.Id))
        {
            var entry = Entry(connection, member.User, member.Role);
            (entry.Infos["exp"], entry.Infos["weekExp"]) = (Text(member.Exp), Text(counts.By(member.User, Clan.ExpKey)));
            model.Mems.Add(entry);
        }

        return model;
    }

    private ClanModel FromInside(SqliteConnection connection, string user, OpenPeriod week, int now)
    {
        if (Clans.MemberOf(connection, user) is not { } own || Clans.Find(connection, own.Clan) is not { } clan)
            return new ClanModel { Donates = { donations.SeenBy(connection, user, clan: 0, now) } };

        var counts = ClanCounts.Of(connection, clan.Id, week.Number);
        var model = Outline(connection, clan, counts);
        foreach (var member in model.Mems)
            AddBelongings(connection, member, now);

        (model.Period, model.PeriodTargetTime) = (week.Number, week.Ends);
        model.Player = model.Mems.FirstOrDefault(member => member.UserId == user);
        model.Trial = bosses.Describe(connection, own, week.Number);
        model.Donates.Add(donations.SeenBy(connection, user, clan.Id, now));
        model.MemTasks.Add(TasksOf(user, counts));
        model.LastPeriod = connection.Value<int>(
            "SELECT max(period) FROM clanCounts WHERE clan = ?1 AND user = ?2 AND period < ?3", clan.Id, user, week.Number);
        if (model.LastPeriod > 0)
            model.LastMemTasks.Add(TasksOf(user, ClanCounts.Of(connection, clan.Id, model.LastPeriod)));
        if (UserClanRole.Manages(own.Role))
            model.ApplyJoins.Add(Applicants(connection, clan.Id));
        return model;
    }

    private Dictionary<int, ClanMemTaskModel> TasksOf(string user, ClanCounts counts) => tables.Clans.memTasks.ToDictionary(
        static task => task.Key, task => new ClanMemTaskModel
        {
            Id = task.Key, Count = (int)counts.Total(task.Value.CountKey), UploadCount = (int)counts.By(user, task.Value.CountKey),
        });

    private List<ClanMemModel> Applicants(SqliteConnection connection, int clan) => connection
        .Rows("SELECT user, time FROM clanApplications WHERE clan = ?1",
            row => (User: row.GetString(0), Time: row.GetInt32(1)), clan)
        .ConvertAll(application =>
        {
            var entry = Entry(connection, application.User, UserClanRole.None);
            entry.Infos["ajt"] = Text(application.Time);
            return entry;
        });

    private ClanMemModel Entry(SqliteConnection connection, string user, int role)
    {
        var entry = new ClanMemModel { UserId = user, Role = role };
        if (profiles.Of(connection, user) is not { } player)
            return entry;

        entry.Name = player.Name;
        entry.Infos.Add(player.Infos);
        (entry.Infos["aId"], entry.Infos["tId"], entry.Infos["ttt"]) =
            (Text(player.Avatar), Text(player.Title), Text(player.TitleEnds));
        if (Boards.Latest(connection, RankCalls.Arena, user) is var (period, card))
            entry.Infos["tier"] = Text(tables.Ranks.TierOf(period, card.Count));
        return entry;
    }

    /// <summary>Adds what only the player's clan sees: equipment, the arena's card and open mystery trials.</summary>
    private void AddBelongings(SqliteConnection connection, ClanMemModel member, int now)
    {
        var outfit = OutfitOf(connection, member.UserId);
        member.Equipments.Add(outfit.Worn);
        member.Infos["suit"] = outfit.Suits;
        if (Boards.Latest(connection, RankCalls.Arena, member.UserId) is var (_, card))
            (member.Infos["text"], member.Infos["tm"]) = (card.Text, Text(card.Time));

        var trials = connection.Rows(
            "SELECT module, begins, ends, weaponType, equipment FROM trials WHERE user = ?1 AND ends >= ?2",
            row => new ClanMemMysteryTrialModel
            {
                Module = row.GetString(0),
                BeginTime = row.GetInt32(1),
                EndTime = row.GetInt32(2),
                WeaponType = row.GetString(3),
                Equipment = row.GetInt32(4),
            },
            member.UserId, now);
        member.MysteryTrials.Add(trials.ToDictionary(trial => trial.Module));
    }

    private Outfits.Outfit OutfitOf(SqliteConnection connection, string user)
    {
        var state = connection.Value<long>(
            "SELECT max(state) FROM saves WHERE user = ?1 AND name IN ('hero', 'equipment')", user);
        if (!knownOutfits.TryGetValue(user, out var known) || known.State != state)
            knownOutfits[user] = known = (state, outfits.Of(connection, user));
        return known.Outfit;
    }
}
