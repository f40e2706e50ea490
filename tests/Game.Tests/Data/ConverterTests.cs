/*
 * Checks the way of a config table to CSV text and back. The round trip exports rows by their
 * CSVField attributes, takes the templates that stand in the same text after the table, and
 * decodes the written file with them. The theories below try DecodeTable and DecodeValue on small
 * templates and single cells.
 */
namespace Game.Tests.Data;

public sealed class ConverterTests : IDisposable
{
    private readonly string file = Path.GetTempFileName();

    public void Dispose() => File.Delete(file);

    [Fact]
    public void A_written_table_reads_back_with_its_own_template()
    {
        var entries = new Dictionary<int, Row>
        {
            [7] = new() { name = "刀\n光", speed = 2.5f, place = new Vector2(1, -2), counts = [5, 6], boss = true },
            [3] = new() { name = "", counts = [] },
        };
        entries[7].initializeId(7);
        entries[3].initializeId(3);
        var text = Converter.GetCSVContentByDict(entries, file);
        var lines = text.Split('\n');
        // Row 3 comes before row 7 although it was added later. Line breaks inside a text are
        // escaped, or splitting the output would tear the row apart.
        Assert.Equal(
            ["名称,speed,place,counts,boss", "name,speed,place,counts,boss", ",0,0|0,,\"False\"", "\"刀\\n光\",2.5,1|-2,5|6,\"True\""], lines[..4]);

        Converter.WriterJsonFile(file, string.Join('\n', lines[..4]));
        var templates = lines.Where(line => line.StartsWith('{')).Select(line => JsonParse.DeserializeObject(line)!["config"]).ToArray();
        var rows = Converter.DecodeCsvConfig(file, templates[1], templates[0]);
        // Empty cells leave their field out, so the first row has neither name nor counts.
        Assert.Equal(
            """[{"speed":0,"place":[0,0],"boss":false},{"name":"刀\n光","speed":2.5,"place":[1,-2],"counts":[5,6],"boss":true}]""",
            JsonParse.SerializeObject(rows));
    }

    /// <summary>
    /// Without an order a field's number is its column: hp with 3 takes the 9 and skips x, yet only
    /// two cells count as read. With an order, that decides instead, so b gets x and a gets 5. A
    /// list of one element repeats until the row ends.
    /// </summary>
    [Theory]
    [InlineData("""{"id":1,"hp":3}""", "null", "7,x,9", """{"id":7,"hp":9}""", 2)]
    [InlineData("""{"id":1,"hp":2}""", "null", ",", "null", 2)]
    [InlineData("""{"a":1,"b":"2"}""", """{"a":{"order":2},"b":{"order":1}}""", "x,5", """{"b":"x","a":5}""", 2)]
    [InlineData("""{"a":1,"b":2}""", """{"a":{"order":1}}""", "1,2", "null", 0)] // a field without an order
    [InlineData("""[1]""", "{}", "1,2,3", "[1,2,3]", 3)]
    [InlineData("""[1,{"b":2}]""", "null", "1,2", """[1,{"b":2}]""", 2)]
    [InlineData("""[[]]""", "null", "1,2", "[[]]", 0)] // reads no cell, so it is not repeated
    public void Templates_say_which_cells_make_what(string template, string order, string row, string expected, int read)
    {
        var index = 0;
        var value = Converter.DecodeTable(
            JsonParse.DeserializeObject<object>(template), JsonParse.DeserializeObject<object>(order), row.Split(','), ref index);
        Assert.Equal(expected, JsonParse.SerializeObject(value));
        Assert.Equal(read, index);
        Assert.Equal(expected == "null" && read == 0 ? 1 : 0, TakeErrors().Count);
    }

    /// <summary>
    /// Parts of a cell are matched to parts of the kind by position, and the surplus "more" is
    /// dropped. A list keeps an entry for each part, with 0 where no number can be read.
    /// </summary>
    [Theory]
    [InlineData("\"a\"", "1", "\"a\"")]
    [InlineData("\"\"", "1", "\"\\\"\\\"\"")]
    [InlineData("TRUE", "1", "true")]
    [InlineData("gold|5|more", "key|count.int", """{"key":"gold","count":5}""")]
    [InlineData("5|x|", "list.int", "[5,0,0]")]
    [InlineData("1", "vector2", "[]")]
    public void A_cell_becomes_what_its_kind_says(string cell, string kind, string expected) =>
        Assert.Equal(expected, JsonParse.SerializeObject(Converter.DecodeValue(kind, cell)));

    private sealed class Row : NSConfigObject
    {
        [CSVField("名称", 1)]
        public string name = "";

        [CSVField(2)]
        public float speed;

        [CSVField(3)]
        public Vector2 place;

        [CSVField(4)]
        public List<int> counts = [];

        [CSVField(5)]
        public bool boss;
    }
}
