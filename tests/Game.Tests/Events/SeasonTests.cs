/*
 * Runs the same story over several seasonal modules: the player acts in one season, his clock
 * jumps ahead and back, and each season must show again just what he did in it. Kinds supplies for
 * each module its handler, its length in days, an act, and a state boiled down to one number that
 * can be compared. Every jump goes through GoOn, which also saves and loads, so the seasons have
 * to survive in the save and not only in memory.
 */
namespace Game.Tests.Events;

/// <summary>What begins anew with each season, for a player whose machine's clock was two seasons ahead for a while.</summary>
public sealed class SeasonTests : GameTest
{
    /// <summary>
    /// An act's number comes back in the state: an order id, the sum of owned sticker ids, or the
    /// days unlocked on a bought track. Stickers add up, so 5 and then 9 give 14, which is why the
    /// test compares with what Act returned.
    /// </summary>
    private static readonly Dictionary<string, Seasonal> Kinds = new()
    {
        ["the battle pass"] = new(
            static () => BattlePassDataHandler.Instance, 28, static (hub, order) => hub.bpDataRoot.cycle.Buy(RewardTrack.Paid, order),
            static hub => hub.bpDataRoot.cycle.iapOrderId),
        ["the sticker album"] = new(
            static () => StickerDataHandler.Instance, 84, static (hub, sticker) => hub.addSticker(sticker, 1),
            static hub => hub.stickerDataRoot!.dataList.Where(static one => one.hasOwned).Sum(static one => one.id)),
        ["the calendar"] = new(
            static () => SignInDataHandler.Instance, 31, static (hub, order) => hub.signInDataRoot!.cycle.Buy(order),
            static hub => hub.signInDataRoot!.cycle.iapOrderId),
        ["a sign-in event"] = new(
            static () => SignInHDDataHandler.Instance, 42, static (hub, days) => Buy(hub.signInHDDataRoot!.datas[2], days),
            static hub => DaysBought(hub.signInHDDataRoot!.datas[2]), Week: 3),
        ["the pass of the weekly bosses"] = new(
            static () => WeekHDDataHandler.Instance, 42, static (hub, days) => Buy(hub.weekHDData3!.curBPData!, days),
            static hub => DaysBought(hub.weekHDData3!.curBPData!), Week: 4),
    };

    public static TheoryData<string> Names => [.. Kinds.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Each_season_keeps_what_he_did_in_it(string name)
    {
        var (module, days, act, state, week) = Kinds[name];
        // The week is set before the hub is loaded, as some of these events run only in certain
        // weeks.
        SetWeek(week);
        var hub = SamplePlayer.Mid.LoadHub();
        var handler = module();
        // Counted in seasons from the start, this goes to 2 and the next jump to 3, where he acts.
        // Neither may hold anything yet.
        var empty = GoOn(2 * days);
        Assert.Equal(empty, GoOn(days));
        var present = Act(5);

        // From season 3 to 5, where he acts as well, and back to 3, which must still have its own
        // state.
        Assert.Equal(empty, GoOn(2 * days)); // the clock is wrong
        var ahead = Act(7);
        Assert.Equal(present, GoOn(-2 * days)); // and right again
        present = Act(9);
        Assert.Equal(present, GoOn(0));
        // Season 4 was only jumped over and is empty; the step after it reaches 5, with what he
        // did there while the clock was wrong.
        Assert.Equal(empty, GoOn(days));
        Assert.Equal(ahead, GoOn(days));

        foreach (var jump in (int[])[2 * days, 3 * days, 4 * days]) // the clock is wrong every now and then
        {
            // Starts from season 5 each time. Visiting an empty season 7, 8 or 9 must not push out
            // what is kept for 5.
            Assert.Equal(empty, GoOn(jump));
            Assert.Equal(ahead, GoOn(-jump));
        }

        int GoOn(int days)
        {
            // The save is written and read while the old date still holds; only then does the date
            // move, so the loaded data meets the new day as it would at a start of the game.
            handler.ReloadUserData(null, new() { [handler.tableName!] = handler.GetStringByEncrptUserData() }); // he starts the game anew
            hub.LiveEvents = new EventRegister(hub);
            SetDate(Now.AddDays(days));
            OpenSample.TurnCalendar(hub);
            hub.signInDataRoot!.updateByNtpTime(NTPManager.Instance.time);
            return state(hub);
        }

        int Act(int number)
        {
            act(hub, number);
            return state(hub);
        }
    }

    /// <summary>He has updated the game while his clock was ahead.</summary>
    [Theory]
    [InlineData("the battle pass", """{"isUnlock": true, "b": AHEAD, "ls": "{\"isUnlock\": true, \"b\": NOW, \"cycle\": {\"io\": 5}}"}""")]
    [InlineData("the sticker album", """{"cycle": {"b": AHEAD, "lb": NOW}, "data": {"5": {"id": 5, "l": 2}}, "stickerSet": {"1": {"id": 1}}}""")]
    public void A_season_that_version_1_3_has_put_aside_comes_back(string name, string saved)
    {
        var (module, days, _, state, _) = Kinds[name];
        var hub = SamplePlayer.Mid.LoadHub();
        var handler = module();
        OpenSample.TurnCalendar(hub);
        var begin = (name == "the battle pass" ? hub.bpDataRoot.openData : hub.stickerDataRoot!.cycle.openData)!.beginTime;
        // AHEAD becomes the beginning of the next season and NOW that of the present one, also
        // inside the battle pass's nested JSON text. The 5 belongs to NOW, so turning the calendar
        // must bring it back.
        saved = saved.Replace("AHEAD", $"{begin + (days * IC.OneDay)}").Replace("NOW", $"{begin}");

        handler.ReloadUserData(null, new() { [handler.tableName!] = handler.PackText(JsonParse.DeserializeObject(saved)!) });
        OpenSample.TurnCalendar(hub);
        Assert.Equal(5, state(hub));
    }

    private static void Buy<T>(DayTable<T> track, int days) where T : TrackTableConfig
    {
        track.Buy(RewardTrack.Paid2);
        track.Reach(days);
    }

    /// <summary>
    /// Without the bought track the answer is 0, even if rows are unlocked, so an untouched season
    /// reads as empty.
    /// </summary>
    private static int DaysBought<T>(DayTable<T> track) where T : TrackTableConfig => track.paid2 ? track.rewardList.Count(static row => row.unlock) : 0;

    /// <param name="Days">From one season to the next.</param>
    /// <param name="Week">A week of the events' calendar in which it runs.</param>
    private sealed record Seasonal(
        Func<IDataHandler> Module, int Days, Action<EducationData, int> Act, Func<EducationData, int> State, int Week = 1);
}
