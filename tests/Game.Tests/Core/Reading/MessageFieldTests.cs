/*
 * Covers the same kind of readers for protobuf maps and repeated fields, along with the packing of
 * fractions into whole numbers. The tests mark where these differ from the plain collections: an
 * absent entry of a number type reads as 0, and a draw from an empty field throws.
 */
using Google.Protobuf.Collections;

namespace Game.Tests.Core;

public class MessageFieldTests
{
    [Fact]
    public void Only_values_that_can_be_absent_read_as_the_default()
    {
        var loose = new MapField<string, object> { ["count"] = 1L };
        var numbers = new MapField<int, int> { [1] = 5 };

        Assert.Equal(7, MapFieldConvert.intValue(loose, "missing", 7));
        // An int cannot be null, so a missing key looks like 0 and the default of 7 is not used.
        // It applies only when the whole map is missing, as in the next line.
        Assert.Equal(0, MapFieldConvert.intValue(numbers, 2, 7));
        Assert.Equal(7, MapFieldConvert.intValue<int, int>(null, 2, 7));
        Assert.True(MapFieldConvert.tryGetBoolValue(loose, "count"));
        Assert.False(MapFieldConvert.tryGetBoolValue(loose, "missing"));
    }

    [Fact]
    public void Maps_merge_and_filter_in_place()
    {
        var map = new MapField<int, string> { [1] = "a", [2] = "b" };

        MapFieldConvert.addEntriesFromDictionary(map, new MapField<int, string> { [2] = "c", [3] = "d" });
        // Merging a map into itself must leave it as it is, although it is read and written at
        // once.
        MapFieldConvert.addEntriesFromDictionary(map, map);
        Assert.Equal(new MapField<int, string> { [1] = "a", [2] = "c", [3] = "d" }, map);

        // The keys of the other map are taken out, not kept: 2 goes, and 9 was never there.
        Assert.Same(map, MapFieldConvert.filterBy(map, new MapField<int, bool> { [2] = true, [9] = true }));
        Assert.Equal([1, 3], MapFieldConvert.getKeysList(map));
    }

    [Fact]
    public void A_short_list_reads_as_zero_and_a_missing_one_as_the_default()
    {
        // A list that exists but is too short is filled up with 0; the default is for a missing
        // list only.
        Assert.Equal(new Vector2(3.5f, 0), RepeatedFieldConvert.vector2Value([3.5f], Vector2.One));
        Assert.Equal(new Vector2(1, 2), RepeatedFieldConvert.vector2Value(null, new Vector2(1, 2)));
        Assert.Null(RepeatedFieldConvert.objectValue(new RepeatedField<string> { "a", "b" }, 2));
    }

    [Fact]
    public void A_draw_can_take_the_element_out()
    {
        // The 1 picks "b"; the 0 is meant for the draw from the empty field, which throws all the
        // same.
        using var draws = new Draws(1, 0);
        var field = new RepeatedField<string> { "a", "b" };

        Assert.Equal("b", field.getRandomOneByRemove());
        Assert.Equal(["a"], field);
        field.Clear();
        Assert.ThrowsAny<ArgumentException>(() => field.getRandomOne());
    }

    [Fact]
    public void Fractions_travel_as_small_whole_numbers()
    {
        Assert.Equal(1.25f, ProtocolConvert.toProFloat(ProtocolConvert.toProInt(1.25f)));
        // 0.5 times 255 is 127.5 and is cut to 127, so a byte does not bring back exactly 0.5.
        Assert.Equal(127 / 255f, ProtocolConvert.toProFloat(ProtocolConvert.toProByte(0.5f)));
        // 400 is sent as 40000, which does not fit a short and wraps around: 40000 - 65536 =
        // -25536.
        Assert.Equal(-25536, ProtocolConvert.toProShort(400f));
        // -1.9 is cut towards zero to -1; unsigned, the same -1 wraps to the largest value.
        Assert.Equal(-1, ProtocolConvert.toProInt(-0.019f));
        Assert.Equal(uint.MaxValue, ProtocolConvert.toProUInt(-0.019f));
    }
}
