/*
 * Checks the step between JSON text and loose dictionaries and lists in both directions. Whole
 * numbers arrive as long and fractions as double, the order of keys is kept, and text that is not
 * exactly one object gives null instead of an exception.
 */
namespace Game.Tests.Core;

public class JsonParseTests
{
    [Fact]
    public void Text_becomes_loose_values_and_text_again()
    {
        const string text = """{"b":[1,-2.5,1E+20,true,null,"喵 \"x\""],"a":{"deep":{}}}""";
        var value = JsonParse.DeserializeObject(text)!;
        Assert.Equal(["b", "a"], value.Keys);
        Assert.Equal([1L, -2.5, 1e20, true, null, "喵 \"x\""], (List<object?>)value["b"]!);
        // The text must come back character for character, so key order, the form 1E+20 and the
        // unescaped character all count.
        Assert.Equal(text, JsonParse.SerializeObject(value));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{")]
    [InlineData("[1]")]
    [InlineData("{} {}")]
    [InlineData("""{"name":"\ud83d"}""")]
    public void What_is_no_JSON_object_gives_none(string? text) => Assert.Null(JsonParse.DeserializeObject(text));

    [Fact]
    public void A_save_survives_numbers_that_JSON_cannot_write()
    {
        var saved = new Dictionary<string, object?>
        {
            ["power"] = double.PositiveInfinity, ["rate"] = 0.1f, ["half"] = "\ud83d", ["levels"] = new Dictionary<int, int> { [3] = 4 },
        };
        var read = JsonParse.DeserializeObject(JsonParse.SerializeObject(saved))!;
        // JSON has no infinity, so it is written as null and the rest of the save is still usable.
        Assert.Null(read["power"]);
        // The float is written with its short digits, so it reads as 0.1 and not as the longer
        // value a cast to double would give.
        Assert.Equal(0.1, read["rate"]);
        Assert.Equal("\ufffd", read["half"]);
        Assert.Equal(new() { [3] = 4 }, read.intDictValue("levels"));
    }
}
