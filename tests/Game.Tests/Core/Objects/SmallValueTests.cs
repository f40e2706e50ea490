/*
 * Pins down the small value holders: a flag moved by votes, a repeating delay, amounts by level, a
 * selection and object copying. Each test builds its own objects, drives them through a short
 * sequence and compares values or the calls heard, so the order of statements matters. Tab and
 * Recipe serve as probes: one writes down its notifications, the other shows which lists a copy
 * shares.
 */
namespace Game.Tests.Core;

public class SmallValueTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_flag_returns_when_the_last_vote_is_taken_back(bool origin)
    {
        var flag = new BoolObject(origin);
        var news = new List<bool>();
        flag.changeResultEvent += news.Add;
        // Two votes are cast and the next line takes one back, so one still stands and the flag
        // stays at !origin.
        flag.result = !origin;
        flag.result = !origin;
        flag.result = origin;
        Assert.Equal(!origin, flag);
        flag.result = origin;
        Assert.Equal([!origin, origin], news);

        flag.result = origin; // a vote taken back that nobody cast shows as well
        Assert.Equal(!origin, flag.result);
        flag.clear();
        Assert.Equal(origin, flag.result);
        // The third notice came from the unmatched take-back; clear restores the flag without
        // telling anyone.
        Assert.Equal(3, news.Count);
    }

    [Fact]
    public void A_holder_votes_at_most_once_and_takes_its_vote_along()
    {
        var flag = new BoolObject();
        var (sleep, stun) = (new BoolObjectUnitQuote(flag), new BoolObjectUnitQuote(flag));
        // If the second vote of the same holder counted, one reset would leave a vote behind and
        // the flag would still be false at the end.
        sleep.result = false;
        sleep.result = false;
        stun.result = false;
        sleep.reset();
        Assert.False(flag);
        stun.Dispose();
        Assert.True(flag);
    }

    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 4)]
    public void A_delay_calls_again_and_again(bool reset, int expected)
    {
        var calls = 0;
        var delay = new DelayObject { delay = 1, reset = reset, onUpdateCall = () => calls++ };
        // Six steps of 0.4 make 2.4. With reset that gives two calls; without it the time passed
        // stays above 1 from the third step on, so steps three to six each call.
        for (var i = 0; i < 6; i++)
            delay.update(0.4f);
        delay.paused = true;
        delay.update(5);
        Assert.Equal(expected, calls);
    }

    [Fact]
    public void An_amount_is_that_of_the_last_level_reached()
    {
        var bands = new LevelCountListObject((List<object?>)JsonParse.DeserializeObject<List<object?>>(
            """[{ "lv": 10, "cnt": 2 }, { "lv": 1, "cnt": 1 }, { "lv": 20, "cnt": 3 }]""")!);
        // The bands come out sorted by level although the input is not, and each ends where the
        // next begins.
        Assert.Equal([(1, 10), (10, 20), (20, int.MaxValue)], bands.objs.Select(band => (band.beginLevel, band.endLevel)));
        Assert.Equal([1, 2, 1, 3], [bands.getCount(10), bands.getCount(10, 1), bands.getCount(0), bands.getCount(99)]);
        Assert.Equal([2, 3, 3], [bands.getNextObj(5)!.count, bands.getNextObj(15)!.count, bands.getNextObj(99)!.count]);
        Assert.Equal(0, new LevelCountListObject(null).getCount(5));
        Assert.Null(new LevelCountListObject().getNextObj(5));
    }

    [Fact]
    public void Choosing_tells_the_old_one_first()
    {
        var heard = new List<string>();
        var (bag, map) = (new Tab("bag", heard), new Tab("map", heard));
        // The constructor takes bag without telling it, so the first thing heard is "bag off".
        // Choosing map again is not skipped: it goes off and on.
        var chosen = new Optioner<Tab>(bag) { value = map };
        chosen.value = map;
        chosen.value = null;
        Assert.Equal(["bag off", "map on", "map off", "map on", "map off"], heard);
    }

    [Fact]
    public void A_shallow_copy_has_its_own_of_what_init_makes()
    {
        var original = new Recipe();
        original.Fresh.Add(1);
        original.Shared.Add(1);
        var copy = (Recipe)original.copy();
        Assert.Empty(copy.Fresh);
        Assert.Same(original.Shared, copy.Shared);
        Assert.NotSame(original.Shared, ((Recipe)original.deepCopy()).Shared);
    }

    private sealed class Tab(string name, List<string> heard) : ISelectable
    {
        public void onSelected() => heard.Add(name + " on");

        public void onUnselected() => heard.Add(name + " off");
    }

    /// <summary>
    /// Field initialisers run before the base constructor, so the null on Fresh cannot overwrite
    /// the list that init makes.
    /// </summary>
    private sealed class Recipe : NSObject
    {
        public readonly List<int> Shared = [];
        public List<int> Fresh = null!;

        public override void init() => Fresh = [];
    }
}
