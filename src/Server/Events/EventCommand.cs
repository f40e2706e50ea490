/*
 * Parses the words into options, a target and an action, and refuses bad ones before the database
 * is opened. Orders are then applied through EventOrders and the windows are read afterwards, so
 * the printed lines show the new state. The result is 0 on success and 2 on a refusal, whose
 * reason goes to the same output.
 */
using Game.Core;

namespace Server;

/// <summary>`./serve event`: lists the live events' windows, or opens or closes them by hand.</summary>
public static class EventCommand
{
    private const string Usage = "Usage: ./serve event [ID|all open|off|plan] [--days N] [--data DIR]";

    /// <summary>The range of ids that "all" stands for. Other ids are the days, weeks and seasons of permanent features.</summary>
    private const int FirstEvent = 301, LastEvent = 342;

    public static async Task<int> Run(string[] words, Func<GameTables> loadTables, TimeProvider clock, TextWriter output)
    {
        var rest = words.ToList();
        var data = Option(rest, "--data") ?? UsualFolders.OfUser.Server();
        // Both options must be taken out before the pattern is tested. One without a value stays
        // in the list and is refused: "301 open --days" leaves three words.
        if (!int.TryParse(Option(rest, "--days") ?? "7", out var days) || days is < 1 or > 365
            || rest is not ([] or [_, "open" or "off" or "plan"]))
            return Refuse(Usage);

        var (tables, now, zone) = (loadTables(), clock.GetUtcNow(), clock.LocalTimeZone);
        // A single id may lie outside the range of "all". It is compared as text, so "0301" finds
        // nothing.
        List<int> ids = [.. tables.Schedules.Keys.Order()
            .Where(id => rest is [] or ["all", _] ? id is >= FirstEvent and <= LastEvent : rest[0] == $"{id}")];
        if (ids.Count == 0)
            return Refuse("open.json has no such window.");

        using var database = Open(out var trouble);
        if (database == null)
            return Refuse(trouble);

        var orders = new EventOrders(database, new Periods(database, zone), tables, zone);
        // Here _ stands for "plan", as the check above admits no fourth action.
        foreach (var id in rest is [] ? [] : ids)
            await (rest[1] switch { "open" => orders.Open(id, days, now), "off" => orders.Close(id), _ => orders.Plan(id) });

        // Even a plain listing can write to the database here, because Periods stores a run that
        // has newly begun.
        var windows = await orders.Windows(now);
        foreach (var id in ids)
        {
            // The open case must come first, so that NextBeginTime decides between "off" and a
            // date just for closed windows.
            output.WriteLine($"{id}  " + windows[id] switch
            {
                { IsOpen: true } open => $"open until {Day(open.EndTime)}, run {open.Period}",
                { NextBeginTime: < 0 } => "off",
                var closed => $"opens {Day(closed.NextBeginTime)}",
            });
        }

        return 0;

        ServerDatabase? Open(out string trouble)
        {
            trouble = "";
            try
            {
                return new ServerDatabase(new DatabaseFile(data, clock));
            }
            catch (Exception problem) when (SharedServer.IsTroubleWithData(problem))
            {
                trouble = SharedServer.Explain(problem, data);
                return null;
            }
        }

        string Day(int time) => $"{TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), zone):yyyy-MM-dd HH:mm}";

        int Refuse(string why)
        {
            output.WriteLine(why);
            return 2;
        }
    }

    /// <summary>Removes an option and its value from the words and returns the value.</summary>
    private static string? Option(List<string> words, string name)
    {
        var at = words.IndexOf(name);
        if (at < 0 || at == words.Count - 1)
            return null;

        var value = words[at + 1];
        words.RemoveRange(at, 2);
        return value;
    }
}
