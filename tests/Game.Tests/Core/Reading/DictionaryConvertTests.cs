/*
 * Fixes how loose JSON values are read from dictionaries as numbers, lists, vectors, ranges and
 * objects, and how they are written back. Most readers run against one Sample that holds a value
 * of every awkward kind. The recurring rule is that an absent value gives the default, a value of
 * another kind gives null or an empty list, and a single value that cannot be converted throws.
 */
namespace Game.Tests.Core;

public class DictionaryConvertTests
{
    /// <summary>
    /// All tests share this instance, so they may read it but must not write to it.
    /// </summary>
    private static readonly Dictionary<string, object?> Sample = JsonParse.DeserializeObject(
        """
        {
          "whole": 3, "fraction": 2.5, "text": "12", "flag": true, "none": null, "wrong": "1.5", "huge": 3000000000, "minus": -1, "empty": [],
          "list": [1, "2", 3.5, null], "lists": [[1, 2], 3, [4]], "numbers": { "1": 10, "2": "20" },
          "foes": { "7": { "id": 3, "count": 5 }, "8": null }, "drops": [{ "id": 3, "weight": 5, "count": 7 }, 4],
          "broken": { "7": { "count": "many" } }, "range": { "min": 3, "max": 3 }
        }
        """)!;

    [Fact]
    public void Absent_dictionaries_keys_and_values_give_the_default()
    {
        // The readers are extension methods, so calling them on a null dictionary is allowed and
        // counts as a missing key.
        Dictionary<string, object?>? none = null;
        Assert.Equal([7, 7, 7], [none.intValue("whole", 7), Sample.intValue("missing", 7), Sample.intValue("none", 7)]);
        Assert.Equal("x", none.stringValue("text", "x"));
        Assert.Equal(-1f, new Dictionary<object, float>().floatValue(this, -1));
        Assert.Equal(5, new Dictionary<int, int>().intValue(1, 5));
        // The second key is tried when the first is missing, and only then the default.
        Assert.Equal(3, Sample.intValue("missing", "whole", 7));
        Assert.Empty(none.intListValue("list"));
        // A missing object comes back as a fresh one with zeros, not as null.
        Assert.Equal(0, none.objectValue<NSCountConfig>("foes").count);
        Assert.False(none.containsKey("text"));
    }

    [Fact]
    public void Numbers_texts_and_flags_can_be_read_as_each_other()
    {
        // Halves round to the even neighbour, so 2.5 becomes 2, and 3.5 in the list below becomes
        // 4. The null in that list turns into 0 and keeps its place.
        Assert.Equal([2, 12, 1], [Sample.intValue("fraction"), Sample.intValue("text"), Sample.intValue("flag")]);
        Assert.Equal("2.5", Sample.stringValue("fraction", null));
        Assert.Equal([1, 2, 4, 0], Sample.intListValue("list"));
        // The bare 3 between the inner lists is dropped. As a vector, [4] gets 0 for its missing
        // second part.
        Assert.Equal([[1, 2], [4]], Sample.floatListListValue("lists"));
        Assert.Equal([new Vector2(1, 2), new Vector2(4, 0)], Sample.vec2ListValue("lists"));
        Assert.Equal(new() { [1] = 10, [2] = 20 }, Sample.intDictValue("numbers"));
        Assert.Equal(new Vector2(1, 2), Sample.vector2ListValue("list", default));
    }

    [Fact]
    public void A_value_of_another_kind_is_no_list_and_gives_no_default()
    {
        // The default is only for absent values; 3 is present but no list, so the result is null
        // and not [1].
        Assert.Null(Sample.listValue("whole", [1]));
        Assert.Null(Sample.dictionaryValue("whole", []));
        Assert.Empty(Sample.intListValue("whole"));
        // The adapted readers wrap a single value into a list, but -1 stands for no entry and
        // gives an empty one.
        Assert.Equal([3], Sample.adaptedIntListValue("whole"));
        Assert.Empty(Sample.adaptedIntListValue("minus"));
        Assert.Empty(Sample.adaptedFloatListValue("minus"));
        Assert.Empty(Sample.adaptedStringListValue("empty"));
        Assert.Equal(["12"], Sample.adaptedStringListValue("text"));
    }

    [Fact]
    public void Objects_are_filed_by_their_key()
    {
        var foes = Sample.objectDictValueByDict<NSCountConfig>("foes");
        // The entry under "8" is null and still gets an object, so its key is not lost.
        Assert.Equal([7, 8], foes.Keys);
        Assert.Equal(5, foes[7].count);

        var drops = Sample.objectListValue<NSCountConfig>("drops");
        // The 4 is no dictionary, yet it yields an object with zeros, so places in the list stay
        // aligned.
        Assert.Equal([(3, 5, 7), (0, 0, 0)], drops.Select(drop => (drop.id, drop.weight, drop.count)));
        Assert.Throws<FormatException>(() => new NSConfigObject().initialize("7.0", null));
    }

    [Fact]
    public void A_range_is_read_from_a_list_a_number_or_its_two_ends()
    {
        // Only the first two elements count. A single number serves as both ends, and an empty
        // list gives 0 to 0.
        Assert.Equal((1, 2), Ends(Sample.intRangeValue("list")));
        Assert.Equal((3, 3), Ends(Sample.intRangeValue("whole")));
        Assert.Equal((0, 0), Ends(Sample.intRangeValue("empty")));
        Assert.Equal((3, 3), Ends(Sample.intRangeValueByDict("range")));
        Assert.Equal(2.5f, Sample.floatRangeValue("fraction").min);

        static (int, int) Ends(RangeObject<int> range) => (range.min, range.max);
    }

    [Fact]
    public void A_wrong_value_throws_and_the_log_names_module_and_key()
    {
        Report(() => Sample.intValue("wrong"));
        Report(() => Sample.intValue("huge"));
        Report(() => Sample.boolValue("list"));
        Report(() => Sample.objectDictValueByDict<NSCountConfig>("broken"));

        // The last line shows the whole path: field count of entry 7 below "broken". Each level
        // adds its own key as the error passes through.
        Assert.Collection(
            TakeErrors(),
            line => Assert.StartsWith("foe: wrong: ", line),
            line => Assert.StartsWith("foe: huge: ", line),
            line => Assert.StartsWith("foe: list: ", line),
            line => Assert.StartsWith("foe: broken.7.count: ", line));

        static void Report(Action read)
        {
            try
            {
                read();
            }
            catch (Exception error) when (BadValue.Caused(error))
            {
                BadValue.Report("foe", error);
            }
        }
    }

    [Fact]
    public void Writers_keep_only_what_differs_from_the_default()
    {
        var saved = new Dictionary<string, object?> { ["gone"] = 1, ["list"] = 1 };
        // Writing the default removes the key, so the old value does not linger. The empty list
        // below does the same to "list".
        saved.setInt("gone", 0);
        saved.setInt("level", 3);
        saved.setBool("sound", false, true);
        saved.setString("name", "", null);
        // NaN is not equal even to itself, so the rate counts as different from its default and is
        // kept.
        saved.setFloat("rate", float.NaN, float.NaN);
        saved.setList("list", new List<int>());
        var heroes = new Dictionary<string, object?> { ["1"] = 2 };
        saved.setDict("heroes", heroes);

        Assert.Equal(["heroes", "level", "name", "rate", "sound"], saved.Keys.Order());
        Assert.Equal(3, Assert.IsType<int>(saved["level"]));
        Assert.Same(heroes, saved["heroes"]);
    }

    [Fact]
    public void One_configuration_overrides_another()
    {
        var changes = JsonParse.DeserializeObject("""{"a":{"x":1},"d":{"n":1},"b":"delete"}""");
        var basis = JsonParse.DeserializeObject("""{"a":{"y":2},"b":5,"c":6}""");
        // "a" is merged key by key, "delete" takes "b" out, "c" stays and "d" is added. The next
        // line makes sure that the basis was not changed on the way.
        Assert.Equal("""{"a":{"y":2,"x":1},"c":6,"d":{"n":1}}""", JsonParse.SerializeObject(changes.overrideDict(basis)));
        Assert.Equal("""{"a":{"y":2},"b":5,"c":6}""", JsonParse.SerializeObject(basis));
        // With nothing to override, the basis itself comes back and not a copy, so writing to the
        // result would change it.
        Assert.Same(basis, DictionaryConvert.overrideDict([], basis));
    }

    [Fact]
    public void Dictionaries_are_written_and_reduced_to_the_keys_of_another()
    {
        // A comma follows each element and null leaves its place empty, so this form is not valid
        // JSON.
        Assert.Equal("[1,true,,2.5,]", DictionaryConvert.serialize([1, true, null, 2.5]));
        Assert.Equal("""{"a":["b",],}""", DictionaryConvert.serialize(new Dictionary<string, object?> { ["a"] = new List<object?> { "b" } }));

        var dictionary = new Dictionary<string, int> { ["a"] = 1, ["b"] = 2 };
        // filterBy takes out the keys that the other dictionary holds and ignores those it lacks.
        // It changes the dictionary in place and returns it.
        Assert.Same(dictionary, dictionary.filterBy(new Dictionary<string, string> { ["b"] = "", ["z"] = "" }));
        Assert.Equal(["a"], dictionary.getKeys());
        Assert.Null(dictionary.deepCopy());
    }
}
