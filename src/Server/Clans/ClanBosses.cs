using Game.Social;

namespace Server;

/// <summary>
/// Each clan's boss of the week. One member at a time fights him, and each member is rewarded for his damage when the week is over.
/// </summary>
internal sealed class ClanBosses(ClanCalendar calendar, Profiles profiles, GameTables tables)
{
    /// <summary>Seconds for which a fighter keeps the others out, unless he reports earlier.</summary>
    private const int LockSeconds = 300;

    /// <summary>Seconds for which a fight can be reported.</summary>
    private const int ReportSeconds = 30 * 24 * 3600;

    /// <summary>Locks per fight of a day: a fight that was never reported can begin anew, but nobody keeps the others out for long.</summary>
    private const int LocksPerFight = 3;

    private const string Fights = "fights", Locks = "locks";

    /// <summary>A rest below this fraction of the boss's health is a rounding error of the game.</summary>
    private const double Crumb = 1e-6;

    private ClanTrialConfig Config => tables.Clans.trial;

    /// <summary>Marks the player's rewards up to this week as taken.</summary>
    /// <returns>False if he had none.</returns>
    public static bool Close(SqliteConnection connection, int clan, string user, int upTo) => connection.Run(
        "UPDATE clanDamage SET isPaid = 1 WHERE clan = ?1 AND user = ?2 AND period <= ?3 AND NOT isPaid", clan, user, upTo) > 0;

    public ClanTrialModel Describe(SqliteConnection connection, Member member, int week)
    {
        var (boss, order) = (BossOf(connection, member.Clan, week), Order(connection, member.Clan, week));
        var own = order.Find(place => place.User == member.User);
        return new ClanTrialModel
        {
            BossId = boss.Wave,
            HpRate = boss.Health,
            MaxHpRate = boss.FullHealth,
            UserId = boss.Fighter,
            LastTargetTime = boss.LockEnds,
            No = own?.No ?? 0,
            Count = own?.Count ?? 0,
            KillRewards = { KillReward(boss) },
            Forms =
            {
                order.Select(place => new ClanTrialFormModel
                {
                    UserId = place.User, Name = profiles.Of(connection, place.User)?.Name ?? "", Score = place.Count,
                }),
            },
        };
    }

    /// <param name="fight">The game's number for it; 0 from a game that doesn't number them.</param>
    /// <returns>False while another member fights, when the boss is dead, and for a fight that is over.</returns>
    public bool TryLock(SqliteConnection connection, Member member, int week, int now, long fight)
    {
        var boss = BossOf(connection, member.Clan, week);
        if (boss.Health <= 0 || (now < boss.LockEnds && boss.Fighter != member.User))
            return false;
        if (fight != 0 && FightOf(connection, member, fight) is { IsReported: true })
            return false; // the call was held up on its way
        if (calendar.Used(connection, member.User, Fights, now) >= Config.count
            || calendar.Used(connection, member.User, Locks, now) >= LocksPerFight * Config.count)
            throw new Refusal(ClanErrorCode.ClanNoPermission, "今天试炼次数已用完");

        calendar.Use(connection, member.User, Locks, now);
        connection.Run("DELETE FROM clanFights WHERE user = ?1 AND begins < ?2", member.User, now - ReportSeconds);
        connection.Run("INSERT OR REPLACE INTO clanFights (user, number, clan, period, begins) VALUES (?1, ?2, ?3, ?4, ?5)",
            member.User, fight, member.Clan, week, now);
        Keep(connection, member.Clan, week, boss with { Fighter = member.User, LockEnds = now + LockSeconds });
        return true;
    }

    /// <summary>
    /// Records the damage of a fight, once. It also counts if the lock has run out and somebody else has begun, or a new week: the report may
    /// have been held up.
    /// </summary>
    /// <param name="report">Its score is a fraction of the boss's full health; 0 only frees the lock.</param>
    public void Report(SqliteConnection connection, Member member, ClanStopTrialReq report)
    {
        var fight = FightOf(connection, member, report.Fight) ?? throw new Refusal(ClanErrorCode.ClanNoPermission);
        if (fight.IsReported)
        {
            if (report.Fight != 0)
                return; // the game hasn't received the answer
            throw new Refusal(ClanErrorCode.ClanNoPermission);
        }

        var (share, week) = (report.Score, fight.Period);
        if (!double.IsFinite(share) || share < 0 || report.Period != week)
            throw new Refusal(ClanErrorCode.ClanUpdateFail);
        if (share > 0 && calendar.Used(connection, member.User, Fights, fight.Begins) >= Config.count)
            throw new Refusal(ClanErrorCode.ClanNoPermission);

        connection.Run("UPDATE clanFights SET isReported = 1 WHERE user = ?1 AND number = ?2", member.User, fight.Number);
        var boss = BossOf(connection, member.Clan, week);
        var left = boss.Health / boss.FullHealth;
        var falls = share >= left - Crumb;
        boss = boss with { Health = falls ? 0 : boss.Health - share * boss.FullHealth };
        Keep(connection, member.Clan, week, boss.Fighter == member.User ? boss with { Fighter = "", LockEnds = 0 } : boss);
        if (share == 0)
            return;

        calendar.Use(connection, member.User, Fights, fight.Begins);
        connection.Run(
            """
            INSERT INTO clanDamage (clan, period, user, share) VALUES (?1, ?2, ?3, ?4)
            ON CONFLICT DO UPDATE SET share = share + ?4
            """,
            member.Clan, week, member.User, falls ? left : share);
    }

    /// <summary>The player's oldest unclaimed reward; without one, last week's result without a place.</summary>
    public ClanTrialGetRewardModel Waiting(SqliteConnection connection, Member member, int week)
    {
        var ended = connection.Value<int>(
            "SELECT min(period) FROM clanDamage WHERE clan = ?1 AND user = ?2 AND period < ?3 AND NOT isPaid",
            member.Clan, member.User, week);
        var order = Order(connection, member.Clan, ended);
        if (order.Find(place => place.User == member.User) is not { } own)
            return new ClanTrialGetRewardModel { Period = week - 1 };

        var boss = BossOf(connection, member.Clan, ended);
        var rewards = Config.PlaceRewards.Take(own.No).LastOrDefault([]).Concat(boss.Health <= 0 ? KillReward(boss) : []);
        return new ClanTrialGetRewardModel
        {
            Period = ended,
            No = own.No,
            Count = own.Count,
            Num = order.Count,
            BossId = boss.Wave,
            Rewards = { rewards.AggregateBy(one => one.Key, 0, (sum, one) => sum + one.Value).ToDictionary() },
        };
    }

    /// <summary>The members by their damage. Who leaves without having taken his reward gives up his place until he comes back.</summary>
    private static List<Place> Order(SqliteConnection connection, int clan, int week) => connection.Rows(
        """
        SELECT row_number() OVER (ORDER BY share DESC, id), user, share FROM clanDamage
        WHERE clan = ?1 AND period = ?2 AND (isPaid OR user IN (SELECT user FROM clanMembers WHERE clan = ?1)) ORDER BY 1
        """,
        row => new Place(row.GetInt32(0), row.GetString(1), row.GetDouble(2)), clan, week);

    /// <param name="number">0 for the last one.</param>
    private static Fight? FightOf(SqliteConnection connection, Member member, long number) => connection.Rows(
        """
        SELECT number, period, begins, isReported FROM clanFights
        WHERE user = ?1 AND clan = ?2 AND (number = ?3 OR ?3 = 0) ORDER BY begins DESC, number DESC LIMIT 1
        """,
        row => new Fight(row.GetInt64(0), row.GetInt32(1), row.GetInt32(2), row.GetBoolean(3)),
        member.User, member.Clan, number).FirstOrDefault();

    private static void Keep(SqliteConnection connection, int clan, int week, Boss boss) => connection.Run(
        """
        INSERT OR REPLACE INTO clanBosses (clan, period, level, wave, fullHealth, health, fighter, lockEnds)
        VALUES (?1, ?2, ?3, ?4, ?5, ?6, ?7, ?8)
        """,
        clan, week, boss.Level, boss.Wave, boss.FullHealth, boss.Health, boss.Fighter, boss.LockEnds);

    private Dictionary<string, int> KillReward(Boss boss) => Config.RuleFor(boss.Level)?.KillReward ?? [];

    /// <summary>The boss of the week. Until the first fight his level follows the clan's.</summary>
    private Boss BossOf(SqliteConnection connection, int clan, int week)
    {
        var kept = connection.Rows(
            "SELECT level, wave, fullHealth, health, fighter, lockEnds FROM clanBosses WHERE clan = ?1 AND period = ?2",
            row => new Boss(row.GetInt32(0), row.GetInt32(1), row.GetDouble(2), row.GetDouble(3),
                row.GetString(4), row.GetInt32(5)),
            clan, week);
        if (kept is [var boss])
            return boss;

        var level = tables.Clans.LevelOf(Clans.Find(connection, clan)?.Exp ?? 0).level;
        return Config.RuleFor(level) is { pool.Count: > 0 } rule
            ? new Boss(level, rule.pool[(week - 1) % rule.pool.Count], rule.HpRate, rule.HpRate)
            : new Boss(level, 0, 0, 0);
    }

    /// <param name="Number">The game's number for it.</param>
    private sealed record Fight(long Number, int Period, int Begins, bool IsReported);

    /// <param name="FullHealth">Like <paramref name="Health"/>, in multiples of the foe's basic health.</param>
    private sealed record Boss(int Level, int Wave, double FullHealth, double Health, string Fighter = "", int LockEnds = 0);
}
