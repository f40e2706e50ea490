using System.Text.RegularExpressions;

namespace Game.Tests.Core;

/// <summary>A machine whose clock is wrong for a while, because of an empty battery for example.</summary>
public sealed partial class WrongClockTests : GameTest
{
    [Fact]
    public void Nothing_waits_for_the_days_of_a_clock_that_was_far_ahead()
    {
        EnterAs(SamplePlayer.Late);
        Skip(TimeSpan.FromDays(400));
        Hub.costEnergy(Energy.Reset, 1);
        Hub.updateOfflineClaimTime();
        Play(5);
        Assert.Contains(SavedTimes(), static saved => saved.Module == "offline");

        Skip(TimeSpan.FromDays(-400));
        Play(5);
        var latest = NTPManager.Instance.time + 31 * IC.OneDay + IC.OneHour;
        Assert.DoesNotContain(SavedTimes(), saved => saved.Time > latest);
    }

    /// <summary>
    /// All times in the player's tables, except for stamps that only rise, the calendar of events, and last logins: those are judged when they are used.
    /// A season that has begun too early waits for its own time.
    /// </summary>
    private static List<(string Module, string Key, long Time)> SavedTimes()
    {
        var times = new List<(string, string, long)>();
        foreach (var (module, handler) in ModuleManager.Instance.moduleDatas)
        {
            if (handler.tableName == null || module is "pack" or "open")
                continue;

            handler.SaveCacheData();
            var table = (Dictionary<string, object?>)handler.GetType().GetProperty("userData")!.GetValue(handler)!;
            var present = table.Where(static entry => entry.Key != "seasons").ToDictionary();
            foreach (var found in Time().Matches(JsonParse.SerializeObject(present)).Where(static found => found.Groups[1].Value != "llt"))
                times.Add((module, found.Groups[1].Value, long.Parse(found.Groups[2].Value)));
        }

        return times;
    }

    [GeneratedRegex("\"(\\w+)\":(1[89]\\d{8})\\b")]
    private static partial Regex Time();
}
