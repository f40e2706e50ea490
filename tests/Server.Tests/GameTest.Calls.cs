using Microsoft.Data.Sqlite;
using Server;
using Server.Tests;

namespace TestKit;

/// <summary>What can happen to a call that changes something.</summary>
public enum Trouble
{
    CallLost,
    AnswerLost,

    /// <summary>The server gets it twice at once.</summary>
    Repeated,

    /// <summary>It is lost, and reaches the server after the next one.</summary>
    Late,

    /// <summary>The server has it, and the game is killed before the answer.</summary>
    GameKilled,
}

// The table of calls and troubles: see CallAttribute.
public abstract partial class GameTest
{
    /// <summary>Seconds of game time in which the game has to repeat a lost call.</summary>
    private const int LongestRepair = 200;

    protected static HttpUtils Http => HttpUtils.Instance!;

    /// <summary>
    /// Lets the player do something once in each <see cref="Trouble"/>. Afterwards it has happened once, for the game and for the server, also after
    /// a restart.
    /// </summary>
    /// <param name="call">The path of the call in trouble.</param>
    /// <param name="act">What the player does.</param>
    /// <param name="count">How often it has happened, as the game and as the server see it.</param>
    /// <param name="prepare">What must be there each time before he can do it.</param>
    /// <param name="look">What brings the game news of it, if the player has to look.</param>
    /// <param name="byHand">Whether he has to do it again if nothing has happened. Otherwise the game does.</param>
    /// <param name="request">The call itself, if it is none of the game's <see cref="HttpUtils"/>.</param>
    protected void HappensOnce(
        string call, Action act, Func<(double Game, double Server)> count, Action? prepare = null, Action? look = null, bool byHand = false,
        HttpRequest? request = null)
    {
        var before = (Game: 0.0, Server: 0.0);
        foreach (var trouble in Enum.GetValues<Trouble>())
        {
            prepare?.Invoke();
            before = count();
            using var line = Suffer(request ?? RequestOf(call), trouble, act);
            var news = Settled();
            for (var tries = 0; byHand && tries < 2 && news.Game == 0; tries++)
            {
                act();
                for (var second = 0; second < 3; second++)
                {
                    Play(1);
                    look?.Invoke();
                }

                news = Settled();
            }

            Check(news, $"{trouble}");
            while (line.LateCalls > 0)
                line.Deliver(0);
            look?.Invoke();
            Play(3, framesPerSecond: 10);
            Check(Settled(), $"{trouble}, later");
            if (trouble == Trouble.GameKilled)
                break; // the new game's calls don't use the line

            var again = request ?? RequestOf(call);
            PlayUntil(() => again.status != HttpStatus.Send);
            again.initialize(); // with the server's own address
        }

        ComeBack();
        Check(Settled(), "after a restart");

        (double Game, double Server) Settled()
        {
            for (var second = 0; ; second++)
            {
                var now = count();
                var news = (Game: Math.Round(now.Game - before.Game, 6), Server: Math.Round(now.Server - before.Server, 6));
                if (second == LongestRepair || (news.Game == news.Server && (byHand || news.Game > 0)))
                    return news;

                if (second % 5 == 0)
                    look?.Invoke();
                Play(1, framesPerSecond: 5);
            }
        }

        void Check((double Game, double Server) news, string when) =>
            Assert.True(news == (1, 1), $"{call}, {when}: it has happened {news.Game} times for the game, {news.Server} times for the server.");
    }

    /// <summary>A number from the server's database.</summary>
    protected double AtServer(string query, params ReadOnlySpan<object?> values)
    {
        using var database = new SqliteConnection($"Data Source={Path.Join(World.Folder, "games.db")};Pooling=False");
        database.Open();
        return database.Value<double>(query, values);
    }

    private static HttpRequest RequestOf(string call) => typeof(HttpUtils).GetProperties().Select(property => property.GetValue(Http))
        .OfType<HttpRequest>().Single(one => one.path == call);

    /// <returns>The line, which is good again.</returns>
    private FaultyServer Suffer(HttpRequest request, Trouble trouble, Action act)
    {
        PlayUntil(() => request.status != HttpStatus.Send);
        var ended = false;
        request.requestSuccEvent += _ => ended = true;
        request.requestFailEvent += _ => ended = true;
        var line = LineFor(request, trouble switch
        {
            Trouble.CallLost => Fault.Gone,
            Trouble.AnswerLost => Fault.Cut,
            Trouble.Repeated => Fault.Twice,
            Trouble.Late => Fault.Late,
            _ => Fault.Stall,
        });
        act();
        if (trouble != Trouble.GameKilled)
        {
            PlayUntil(() => ended, $"the end of {request.path} in {trouble}");
            line.FaultyCall = null;
            return line;
        }

        PlayUntil(() => line.IsHolding, $"{request.path} is on its way");
        line.FaultyCall = null; // no frame will see the end of the answer
        KillAndComeBack();
        return line;
    }
}
