/*
 * Puts the players of an event's run into groups, records their scores and answers each call with
 * the standings of the whole group. Join accepts only the current run, then in one write returns
 * the player's existing group, or picks an open one, or founds a new one. Raise changes only the
 * player's own row. Both end in Standings, which reads the stored players, asks for robots for the
 * places left, and sorts them together. Robots have no rows in the table of racers, so they never
 * keep a player out.
 */
namespace Server;

/// <summary>
/// The race to the furthest stage. A player is grouped with nineteen others of about the same stage; robots fill free places. The standings
/// stay as they are when the run ends; the game pays the rewards.
/// </summary>
internal sealed class RaceCalls(ServerDatabase database, Boards boards, EventOrders orders, GameTables tables) : IServerFeature
{
    /// <summary>
    /// Refusal code for an unknown event, a run that is not current or is over, and a group the
    /// player is not in.
    /// </summary>
    private const int NoRace = -1;
    private const int Racers = 20;
    /// <summary>
    /// The allowed distance from a group's stage is the larger of 8 stages and 5 percent of the
    /// player's own stage.
    /// </summary>
    private const int StagesApart = 8, StagesApartPerHundred = 5;
    /// <summary>
    /// A group takes new players only this long after it was founded, even if places are free.
    /// </summary>
    private const int SecondsToJoin = 24 * 3600;

    public void AddTo(CallBook calls)
    {
        calls.Add<RaceHDRankCreateReq, RaceHDRankCreateResp>("raceHDRank/create", async (call, request) =>
            new RaceHDRankCreateResp { Data = await Join(call, request.Data ?? new()) });
        calls.Add<RaceHDRankGetReq, RaceHDRankGetResp>("raceHDRank/get", (call, request) =>
            new RaceHDRankGetResp { Data = Standings(call, request.Data?.RankId ?? 0) });
        calls.Add<RaceHDRankSetReq, RaceHDRankSetResp>("raceHDRank/set", async (call, request) =>
            new RaceHDRankSetResp { Data = await Raise(call, request.Data ?? new()) });
    }

    /// <summary>Adds the player to a group. If he has one, it stays.</summary>
    private async Task<RaceHDRankModel> Join(Call call, RaceHDRankCreateQuery query)
    {
        var (user, now) = (call.User, (int)call.Now.ToUnixTimeSeconds());
        if (!tables.Races.TryGetValue(query.Id, out var config))
            throw new Refusal(NoRace);

        var run = await orders.RunOf(config.OpenId, call.Now);
        // The game names the run it wants to join. One that is over, or another than the current
        // one, is refused before anything is written.
        if (query.Period != run.Number || now >= run.Ends)
            throw new Refusal(NoRace);

        var race = await database.Write(connection =>
        {
            // A repeated request gets the group of the first one and adds no row; the score sent
            // with it is ignored. The value 0 means that no row was found.
            if (connection.Value<long>("SELECT race FROM racers WHERE event = ?1 AND period = ?2 AND user = ?3",
                query.Id, query.Period, user) is not 0 and var own)
                return own;

            // A score of zero or less counts as stage 1. The same number chooses the group and
            // becomes the first score.
            var stage = Math.Max(1, query.Score);
            var race = Open(connection, query, stage, now) ?? Found(connection, query, stage, now, run.Ends);
            connection.Run("INSERT INTO racers (event, period, user, race, score, time) VALUES (?1, ?2, ?3, ?4, ?5, ?6)",
                query.Id, query.Period, user, race, stage, now);
            return race;
        });
        return Standings(call, race);
    }

    /// <summary>A group of the last day with a free place whose players have reached about the same stage.</summary>
    private static long? Open(SqliteConnection connection, RaceHDRankCreateQuery query, int stage, int now)
    {
        // At stage 100 five percent is 5, so 8 applies and groups from 92 to 108 fit. At stage 400
        // it is 20, so 380 to 420 fit. The division drops fractions, so the percentage takes over
        // from stage 180.
        var apart = Math.Max(StagesApart, stage * StagesApartPerHundred / 100);
        // A group keeps the stage of its founder, and that is what is compared here, not the
        // present scores. The nearest stage wins, then the lowest id.
        var found = connection.Value<long>(
            """
            SELECT id FROM raceGroups
            WHERE event = ?1 AND period = ?2 AND stage BETWEEN ?3 AND ?4 AND begins > ?5
                AND (SELECT count(*) FROM racers WHERE race = id) < ?6
            ORDER BY abs(stage - ?7), id
            """,
            query.Id, query.Period, stage - apart, stage + apart, now - SecondsToJoin, Racers, stage);
        return found == 0 ? null : found;
    }

    /// <summary>
    /// The end of the run is stored with the group, so that later calls can judge a score without
    /// looking up the run again.
    /// </summary>
    private static long Found(SqliteConnection connection, RaceHDRankCreateQuery query, int stage, int now, int ends) =>
        connection.Value<long>(
            "INSERT INTO raceGroups (event, period, stage, robot, begins, ends) VALUES (?1, ?2, ?3, ?4, ?5, ?6) RETURNING id",
            query.Id, query.Period, stage, query.Robot, now, ends);

    /// <summary>Records a score. It never falls, and none counts long after the end.</summary>
    private async Task<RaceHDRankModel> Raise(Call call, RaceHDRankSetQuery query)
    {
        var (user, now) = (call.User, (int)call.Now.ToUnixTimeSeconds());
        // Only a higher score changes the row. An equal one must not, because it would renew the
        // time, and the earlier time wins a tie. If nothing matches, no row changes and the
        // standings are returned or refused as usual.
        await database.Write(connection => connection.Run(
            """
            UPDATE racers SET score = ?1, time = ?2
            WHERE race = ?3 AND user = ?4 AND score < ?1 AND (SELECT ends FROM raceGroups WHERE id = ?3) + ?5 > ?2
            """,
            query.Score, now, query.RankId, user, Boards.SecondsForLateScores));
        return Standings(call, query.RankId);
    }

    private RaceHDRankModel Standings(Call call, long race)
    {
        var (user, now) = (call.User, (int)call.Now.ToUnixTimeSeconds());
        return database.Read(connection =>
        {
            // Players with equal scores are ordered by who reached the score first.
            var players = connection.Rows("SELECT user, score FROM racers WHERE race = ?1 ORDER BY score DESC, time",
                row => (User: row.GetString(0), Score: row.GetInt32(1)), race);
            var group = connection.Rows("SELECT event, period, stage, robot, begins, ends FROM raceGroups WHERE id = ?1",
                row => new RaceGroup(race, row.GetInt32(0), row.GetInt32(1), row.GetInt32(2), row.GetInt32(3), row.GetInt32(4), row.GetInt32(5)),
                race).FirstOrDefault();
            // Only members see a group's standings. This also covers a request without data, which
            // asks for group 0.
            if (group == null || !players.Exists(player => player.User == user))
                throw new Refusal(NoRace);

            // At equal scores a player is placed before a robot.
            var robots = tables.Races.TryGetValue(group.Event, out var config)
                ? RaceRobots.Of(config, group, Racers - players.Count, now)
                : [];
            // OrderByDescending is stable, so ties keep the order of the joined list: players by
            // time, then robots. Sorting that does not keep it would break both rules. If the
            // tables do not have the event, the list holds players only.
            var order = players.Select(player => new Racer(player.Score, boards.Named(connection, player.User)))
                .Concat(robots).OrderByDescending(racer => racer.Score).ToList();
            // The membership check above means that he is expected in this list; the index is used
            // below without another test. Places count from 1, hence the added one.
            var own = order.FindIndex(racer => racer.Player.UserId == user);
            return new RaceHDRankModel
            {
                Info = new() { RankId = race, UserId = user, Period = group.Period, CreateTime = group.Begins },
                List = new()
                {
                    RankId = race,
                    Period = group.Period,
                    No = own + 1,
                    Score = order[own].Score,
                    List = { order.Select((racer, place) =>
                        new RaceHDRankPlayerInfoObject { No = place + 1, Score = racer.Score, Player = racer.Player }) },
                },
            };
        });
    }
}
