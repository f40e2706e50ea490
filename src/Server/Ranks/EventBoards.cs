using Game.Core;
using Game.Events;

namespace Server;

/// <summary>An event's board as one player sees it.</summary>
/// <param name="Texts">The texts that the listed players sent for their cards, packed for the game.</param>
internal sealed record EventBoardView(OpenPeriod Run, RankGetUserDataModel Own, List<RankGetUserModel> List, string Texts);

/// <summary>
/// The boards of live events. Each run of an event is a period of its board. Scores count during the run, and the first call after its end
/// settles it.
/// </summary>
internal sealed class EventBoards(ServerDatabase database, Boards boards, EventOrders orders, GameTables tables)
{
    private const int Listed = 50;

    /// <summary>Records a score. One that comes long after the run's end is ignored; the answer shows that, so no refusal is needed.</summary>
    public async Task<Dictionary<TKey, EventBoardView>> Submit<TKey>(
        Call call, IDictionary<TKey, RankSetQuery> scores, Func<TKey, string> nameOf) where TKey : notnull
    {
        var user = call.User;
        foreach (var (key, score) in scores.Where(score => tables.EventBoards.ContainsKey(nameOf(score.Key))))
        {
            var run = await Settled(call, nameOf(key));
            if (run.Ends + Boards.SecondsForLateScores <= call.Seconds)
                continue;

            var board = new Board(nameOf(key), run.Number);
            await database.Write(connection =>
            {
                if (IsOver(run, call))
                    Boards.SubmitLate(connection, board, user, score, call.Seconds, PayOf(board.Name));
                else
                    Boards.Submit(connection, board, user, score, call.Seconds);
                return true;
            });
        }

        return await View(call, scores.Keys, nameOf);
    }

    /// <summary>The boards as the player sees them. Those that the configuration lacks are left out.</summary>
    public async Task<Dictionary<TKey, EventBoardView>> View<TKey>(Call call, IEnumerable<TKey> keys, Func<TKey, string> nameOf)
        where TKey : notnull
    {
        call.CheckPlayer();
        var views = new Dictionary<TKey, EventBoardView>();
        foreach (var key in keys.Distinct().Where(key => tables.EventBoards.ContainsKey(nameOf(key))))
        {
            var run = await Settled(call, nameOf(key));
            views[key] = database.Read(connection => View(connection, new Board(nameOf(key), run.Number), run, call.User));
        }

        return views;
    }

    /// <summary>The player's waiting reward, or a result without a place. Null while he has a score in a run that still goes on.</summary>
    public async Task<RankGetRewardModel?> Reward(Call call, string board)
    {
        var user = call.User;
        var run = await Settled(call, board);
        return database.Read(connection =>
        {
            if (Boards.Waiting(connection, board, user) is [var waiting, ..])
                return waiting;

            var isOver = IsOver(run, call);
            return !isOver && Boards.Order(connection, new Board(board, run.Number)).Exists(place => place.User == user)
                ? null
                : new RankGetRewardModel { Period = isOver ? run.Number : run.Number - 1 };
        });
    }

    private static bool IsOver(OpenPeriod run, Call call) => run.Ends <= call.Now.ToUnixTimeSeconds();

    private Func<int, Place, RankGetRewardModel> PayOf(string board) =>
        (_, place) => new() { Rewards = { tables.EventBoards[board].getRewardByNo(place.No).toIntCacheData() } };

    private async Task<OpenPeriod> Settled(Call call, string name)
    {
        var run = await orders.RunOf(tables.EventBoards[name].open, call.Now);

        // Between two runs, the last one counts as ended.
        var open = new Board(name, IsOver(run, call) ? run.Number + 1 : run.Number);
        if (database.Read(connection => Boards.HasEnded(connection, open)))
        {
            await database.Write(connection =>
            {
                Boards.Settle(connection, open, PayOf(name));
                return true;
            });
        }

        return run;
    }

    private EventBoardView View(SqliteConnection connection, Board board, OpenPeriod run, string user)
    {
        var order = Boards.Order(connection, board);
        var best = order.Take(Listed).Select(place => boards.Listed(connection, board, place)).ToList();
        var own = order.Find(place => place.User == user);
        var texts = best.Where(player => player.Data.Text != "")
            .ToDictionary(player => player.UserId, object? (player) => player.Data.Text);
        foreach (var player in best)
        {
            player.Data.Text = ""; // once is enough
            if (Boards.Latest(connection, RankCalls.Arena, player.UserId) is var (period, card))
                player.Data.Tier = tables.Ranks.TierOf(period, card.Count); // his card shows his tier in the arena
        }

        return new EventBoardView(
            run,
            own == null ? new RankGetUserDataModel() : new RankGetUserDataModel { No = own.No, Count = own.Count },
            best,
            texts.Count == 0 ? "" : StringConvert.GZipCompressString(JsonParse.SerializeObject(texts)));
    }
}
