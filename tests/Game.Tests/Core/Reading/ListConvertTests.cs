/*
 * Covers random draws, shuffles, reading by place, merging and small edits of lists. Draws feeds
 * prepared numbers to the random functions, which makes their results exact, and its Left tells
 * whether all of them were used. A change in how often a function asks for a number therefore
 * breaks these tests even if its results stay plausible.
 */
namespace Game.Tests.Core;

public class ListConvertTests
{
    private sealed record Prize(string Name, int weight) : IWeightObject;

    /// <summary>
    /// With weights 3, 0 and 2 the numbers 0 to 2 fall to a, 3 and 4 to c, and none to b. Without
    /// any weight, 3 modulo the two elements gives 1, which is b.
    /// </summary>
    [Theory]
    [InlineData(new[] { 3, 0, 2 }, 2, "a")]
    [InlineData(new[] { 3, 0, 2 }, 3, "c")]
    [InlineData(new[] { 3, 0, 2 }, 9, "c")] // 9 modulo 5
    [InlineData(new[] { 5, -3, 1 }, 2, "a")]
    [InlineData(new[] { -2, 1 }, 7, null)]
    [InlineData(new[] { 0, 0 }, 3, "b")] // no weight at all: each as likely
    public void A_weighted_draw_follows_the_order_of_the_list(int[] weights, int draw, string? expected)
    {
        using var draws = new Draws(draw);
        var prizes = Prizes(weights);
        // The draw removes from prizes itself, so the state before has to be copied. If nothing is
        // drawn, the two lists must be equal.
        var before = prizes.ToList();

        var drawn = prizes.getRandomOneByWeightRemove();

        Assert.Equal(expected, drawn?.Name);
        Assert.Equal(before.Where(prize => prize != drawn), prizes);
        Assert.Equal(0, draws.Left);
    }

    [Fact]
    public void Heavy_elements_come_in_as_many_copies_as_they_weigh()
    {
        // The weights give the copies a, a and c; the drawn 2 brings c to the front.
        using var draws = new Draws(2, 0);

        Assert.Equal("caa", string.Concat(Prizes(2, 0, 1).getShuffedArrayByWeight().Select(prize => prize.Name)));
    }

    [Fact]
    public void An_empty_list_draws_nothing()
    {
        using var draws = new Draws();

        Assert.Equal(0, new List<int>().getRandomOne());
        Assert.Null(new List<Prize>().getRandomOneByWeight());
        new List<int> { 1, 2 }.shuffle(0, 1);
    }

    [Fact]
    public void A_draw_from_nested_lists_asks_once_for_each_and_once_for_the_element()
    {
        // Three lists and one element use up the four numbers. The flag passed below also removes
        // the element from its inner list.
        using var draws = new Draws(0, 0, 1, 0);
        List<List<string>> nested = [[], ["x"], []];

        Assert.Equal("x", ListConvert.getRandomSubEle(nested, true));
        Assert.Empty(nested[1]);
        Assert.Equal(0, draws.Left);
    }

    [Fact]
    public void A_shuffle_keeps_to_its_range()
    {
        using var draws = new Draws(0, 1);
        var list = Enumerable.Range(0, 10).ToList();

        // The end is exclusive: places 2 to 4 take part and 5 stays. Three elements need two
        // numbers, and 0 and 1 exchange places 2 and 4.
        list.shuffle(2, 5);

        Assert.Equal([0, 1, 4, 3, 2, 5, 6, 7, 8, 9], list);
    }

    /// <summary>
    /// The expected orders tie down the algorithm itself; another shuffle, though just as random,
    /// would give other results for the same seed.
    /// </summary>
    [Theory]
    [InlineData("ABCDE", 0, "BCEAD")]
    [InlineData("ABC", 0, "BCA")]
    [InlineData("ABCDE", 1, "ECDBA")]
    public void A_seed_always_gives_the_same_order(string before, int seed, string after)
    {
        var list = before.ToList();

        list.shuffleBySeed(seed);

        Assert.Equal(after, string.Concat(list));
    }

    [Fact]
    public void A_random_order_loses_nothing()
    {
        // Each number picks from what is left: 1 takes b from a, b, c, then 1 takes c from a, c,
        // and 0 takes a.
        using var draws = new Draws(1, 1, 0);
        List<string> list = ["a", "b", "c"];

        list.sortByRandom();

        Assert.Equal(["b", "c", "a"], list);
    }

    [Fact]
    public void Short_and_missing_lists_read_as_defaults()
    {
        List<object?> loose = [null, 3L, "x"];

        // A null element, a place past the end and a missing list all count as absent.
        Assert.Equal(5, ListConvert.intValue(loose, 0, 5));
        Assert.Equal(5, ListConvert.intValue(loose, 9, 5));
        Assert.Equal(5, ListConvert.intValue<object?>(null, 0, 5));
        Assert.Equal(0, ListConvert.intValue<long>([7], 3, 5)); // a number cannot be absent, so it reads as 0
        Assert.Equal(9, ListConvert.intValue([7], 3, 9));
        Assert.Throws<FormatException>(() => ListConvert.intValue(loose, 2));
        Assert.Null(ListConvert.stringValue(loose, -1));
        // The null at place 0 reads as 0, so it is found there.
        Assert.Equal(0, loose.indexOfInt(0));
    }

    [Fact]
    public void Lists_of_dictionaries_merge_place_by_place()
    {
        List<object?> own = [new Dictionary<string, object?> { ["x"] = 1 }, 5, null];
        List<object?> other = [new Dictionary<string, object?> { ["y"] = 2 }, 6, new Dictionary<string, object?> { ["z"] = 3 }];

        var merged = ListConvert.addList(own, other);

        // Two dictionaries merge, 5 and 6 are dropped as neither is one, and null gives way to the
        // dictionary opposite.
        Assert.Equal("""[{"x":1,"y":2},{"z":3}]""", JsonParse.SerializeObject(merged));
        // The merge writes into the dictionary of the first list, so the caller's own data
        // changes.
        Assert.Same(own[0], merged![0]);
        Assert.Same(other, ListConvert.addList([], other));
        Assert.Same(own, ListConvert.addList(own, null));
    }

    [Fact]
    public void Lists_change_and_join_as_asked()
    {
        List<string> list = ["a", "b", "c", "b"];

        list.moveToFirst("c");
        // "d" is not in the list, so it is put in at the front instead of being moved.
        list.moveToFirst("d");
        Assert.Equal(["d", "c", "a", "b", "b"], list);
        Assert.Equal("b", list.pop());
        Assert.Equal("c", list.pop(1));
        // The result follows the first list and names each element once.
        Assert.Equal(["a", "b"], ListConvert.interSect(["a", "b", "a", "c"], ["b", "a"]));
        Assert.Equal("1|2|3", ListConvert.intListString([1, 2, 3]));
        Assert.Equal("50%|25%", ListConvert.floatRateListString([0.5f, 0.25f]));
    }

    private static List<Prize> Prizes(params int[] weights) =>
        [.. weights.Select((weight, i) => new Prize(((char)('a' + i)).ToString(), weight))];
}
