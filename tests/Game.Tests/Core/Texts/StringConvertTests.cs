/*
 * Checks text helpers: packing, digests, parsing, enumerations, markup, validation and short
 * strings in a stream. Most tests compare a result with a literal, while packing and stream texts
 * are written and read back. Bad input matters as much as good, because the helpers differ: some
 * throw a certain exception, others skip the entry or return an empty text.
 */
namespace Game.Tests.Core;

public class StringConvertTests
{
    /// <summary>
    /// Backed by a byte, so that 257 would wrap round to 1, which is One, if it were cast before
    /// being checked.
    /// </summary>
    private enum Small : byte { None, One }

    [Theory]
    [InlineData("a")]
    [InlineData("江湖 🗡 \0 \r\n")]
    public void A_packed_text_comes_back_whole(string text)
    {
        var packed = StringConvert.GZipCompressString(text);

        // A gzip stream starts with a fixed header, which gives its Base64 form this beginning.
        Assert.StartsWith("H4sI", packed);
        Assert.Equal(text, StringConvert.GZipDecompressString(packed));
    }

    [Fact]
    public void No_text_packs_to_none_and_damaged_text_is_an_error()
    {
        Assert.Equal("", StringConvert.GZipCompressString(null));
        Assert.Equal("", StringConvert.GZipDecompressString(""));
        // "{}" is not Base64 and fails in decoding. The next text is valid Base64 but no gzip
        // data, so it fails later with another exception.
        Assert.Throws<FormatException>(() => StringConvert.GZipDecompressString("{}"));
        Assert.Throws<InvalidDataException>(() => StringConvert.GZipDecompressString("AAAAAAAAAAAAAAAAAAAAAAAAAAAA"));
    }

    [Fact]
    public void Digests_are_lower_case_hexadecimal()
    {
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", StringConvert.MD5("abc"));
        Assert.Equal("a9993e364706816aba3e25717850c26c9cd0d89d", StringConvert.SHA1("abc"));
    }

    [Fact]
    public void Values_are_read_out_of_texts()
    {
        // Empty entries between separators are skipped, but an entry that is no number throws.
        Assert.Equal([3, 4], StringConvert.StringToValueList<int>("3;;4", ';'));
        Assert.Empty(StringConvert.StringToValueList<int>(null, ';'));
        Assert.Throws<FormatException>(() => StringConvert.StringToValueList<int>("3;x", ';'));
        // Only numbers in braces count. {x} and {.5} are passed over, as a digit is needed before
        // the point, while {3.} is read as 3.
        Assert.Equal([1.5f, -2, 3], StringConvert.StringToParams("a{1.5}b{-2}c{x}{.5}{3.}"));
        Assert.Equal(new Vector2(120, 80), StringConvert.sizeValue("{120,80}"));
        Assert.Equal(new Vector3(120, 80, 0), StringConvert.pointValue("120,80"));
        Assert.Equal(default, StringConvert.sizeValue(null));
        // Two numbers are too few here, whereas pointValue fills the missing z with 0.
        Assert.Throws<ArgumentOutOfRangeException>(() => StringConvert.StringToVector3("1,2", ','));
    }

    [Fact]
    public void Only_members_of_an_enumeration_are_read()
    {
        Assert.Equal(ClientEnv.Preview, StringConvert.IndexToEnum<ClientEnv>("2"));
        Assert.Equal(ClientEnv.Preview, StringConvert.NameToEnum<ClientEnv>("Preview"));
        Assert.Equal(
            "Enum Game.Core.ClientEnv is not defined index 4",
            Assert.Throws<ArgumentException>(() => StringConvert.IndexToEnum<ClientEnv>(4)).Message);
        // Names are matched with their case, so "preview" is refused although Preview exists.
        Assert.Equal(
            "Enum Game.Core.ClientEnv is not defined name preview",
            Assert.Throws<ArgumentException>(() => StringConvert.NameToEnum<ClientEnv>("preview")).Message);
        Assert.Throws<ArgumentException>(() => StringConvert.IndexToEnum<Small>(257));
    }

    [Fact]
    public void Texts_are_marked_cut_and_cleaned()
    {
        // The text is inserted as it is, and its own {0} is not taken for a placeholder.
        Assert.Equal("[color=#FF6600]Win{0}[/color]", StringConvert.colorString("Win{0}"));
        Assert.Equal("<img src='ui://A/b' width=40 height=30 />", StringConvert.iconString("ui://A/b", 40, 30));
        // Written \n and \t become real characters, while the unknown \d keeps its backslash.
        Assert.Equal("a\nb\tc\\d", StringConvert.ReplaceSpecialChar(@"a\nb\tc\d"));
        Assert.Equal("Abc", StringConvert.upperFirstLetter("abc"));
        // upperFirstLetter leaves an accented letter alone; capitalizeFirstLetter changes it too.
        Assert.Equal("été", StringConvert.upperFirstLetter("été"));
        Assert.Equal("Été", StringConvert.capitalizeFirstLetter("été"));
        // Half of eight characters are kept, and the dots are added after them.
        Assert.Equal("abcd...", StringConvert.cutUserName("abcdefgh", 0.5f));
        Assert.Equal("", StringConvert.cutUserName("", 0.5f));
        // A single quote mark is no pair and stays.
        Assert.Equal("\"", StringConvert.removeQuotes("\""));
        Assert.Equal("", StringConvert.removeQuotes("\"\""));
        Assert.Equal("ababab", StringConvert.repeat("ab", 3));
        Assert.Equal("", StringConvert.repeat("ab", 0));
        Assert.Equal("26%", LongConvert.rateString(0.256));
        Assert.Equal("[color=#FF6600]0.3[/color]", LongConvert.colorString(0.1 + 0.2));
    }

    /// <summary>
    /// True does not promise a number that can be parsed, as "" and "." pass too. The "1\n" row
    /// guards the end of the match, because $ in a .NET pattern also accepts a final line break.
    /// Null gives false and does not throw.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData(".", true)]
    [InlineData("-12.5", true)]
    [InlineData("1e5", false)]
    [InlineData("1\n", false)]
    [InlineData(null, false)]
    public void Numbers_are_told_from_other_texts(string? text, bool expected) =>
        Assert.Equal(expected, StringConvert.isNumeric(text));

    [Fact]
    public void Addresses_are_told_from_other_texts()
    {
        Assert.True(StringConvert.isUrl("https://a-b.example/x/y?z=1&w=%20"));
        Assert.False(StringConvert.isUrl("ftp://a.example"));
        Assert.True(StringConvert.isEmail("li.si-1@mail.example.org"));
        Assert.False(StringConvert.isEmail("li si@example.org"));
        Assert.False(StringConvert.isEmail("li@example.org\n"));
    }

    [Fact]
    public void Short_texts_stand_behind_each_other_in_a_stream()
    {
        var stream = new MemoryStream();
        var writer = new BinaryWriter(stream);

        StringConvert.writeString(writer, "刀🗡");
        StringConvert.writeString(writer, "");
        StringConvert.writeString(writer, "end");
        // The length is stored in one byte, so 255 is the most it can hold.
        Assert.Throws<ArgumentException>(() => StringConvert.writeString(writer, new string('x', 256)));

        // The prefix counts UTF-16 units: one for the first character and two for the surrogate
        // pair of the second. In UTF-8 they would be 7 bytes.
        Assert.Equal(3, stream.ToArray()[0]);
        stream.Position = 0;
        var reader = new BinaryReader(stream);
        foreach (var text in new[] { "刀🗡", "", "end" })
            Assert.Equal(text, StringConvert.readString(reader));
        // The prefix promises five characters but only one byte follows.
        Assert.Throws<EndOfStreamException>(() => StringConvert.readString(new BinaryReader(new MemoryStream([5, 65]))));
    }
}
