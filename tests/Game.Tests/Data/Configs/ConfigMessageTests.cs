/*
 * Guards the stored form of the configuration messages, because files already written must stay
 * readable. The schema is compared with a text, and single messages are compared byte by byte with
 * JSON that has the same content. Further cases cover a repeated map key and broken input.
 */
namespace Game.Tests.Data.Configs;

public class ConfigMessageTests
{
    /// <summary>
    /// Shared by all tests of the class, so the assembly is examined only once.
    /// </summary>
    static readonly Schema schema = new(typeof(ObjectConfig).Assembly);

    [Fact]
    public void Every_file_holds_the_messages_and_fields_that_stored_configuration_uses() =>
        schema.AssertIs("Data/Configs/schema.txt");

    /// <summary>
    /// Lengths count everything nested inside. In the CostConfigRoot row the value takes 5 bytes
    /// for the first cost and 2 for the empty one, which is 07; with its two leading bytes and the
    /// 2 of the key, the entry is 11 bytes long, written 0B.
    /// </summary>
    [Theory]
    // Fixed-size numbers: 4 bytes and 8, the low one first.
    [InlineData("ObjectKeyCount", """{ "key": "a", "count": 1 }""", "0A 01 61  11 000000000000F03F")]
    [InlineData("ProtobufLuckyBoxRateConfig", """{ "min": 1.5 }""", "0D 0000C03F")]
    [InlineData("BulletConfig", """{ "size": [1, 2] }""", "32 08 0000803F00000040")]
    // A number of 64 bits.
    [InlineData("LoginBonusConfig", """{ "time": "4294967296" }""", "08 8080808010")]
    // An optional field is written also when it holds its default.
    [InlineData("ProtobufLuckyBoxConfig", """{ "showPackageCount": false, "multiplier": 0 }""", "10 00  29 0000000000000000")]
    [InlineData("HDAppearanceConfig", """{ "slogan": "" }""", "12 00")]
    // An enumeration is a number.
    [InlineData("TrialBonusRewardConfig", """{ "rewardType": "Luxury" }""", "08 01")]
    // Messages in lists and maps.
    [InlineData("CostConfigRoot", """{ "config": { "2": { "list": [{ "key": "a" }, {}] } } }""", "0A 0B  08 02  12 07  12 03 0A0161  12 00")]
    [InlineData("SpineConfig", """{ "spine": { "a": { "slot": { "b": "c" } } } }""", "0A 0D  0A 01 61  12 08  0A 06 0A0162 120163")]
    public void Messages_are_written_and_read_byte_by_byte(string name, string json, string hex) => schema.AssertBytes(name, json, hex);

    /// <summary>
    /// Both entries have the key 1, with the ids 5 and 6. The reader takes them in order, so the
    /// later one replaces the earlier without an error.
    /// </summary>
    [Fact]
    public void A_key_that_comes_twice_keeps_its_later_entry()
    {
        byte[] bytes = [0x0A, 0x06, 0x08, 0x01, 0x12, 0x02, 0x08, 0x05, 0x0A, 0x06, 0x08, 0x01, 0x12, 0x02, 0x08, 0x06];

        Assert.Equal(6, CostConfigRoot.Parser.ParseFrom(bytes).Config[1].Id);
    }

    [Fact]
    public void Broken_bytes_end_in_a_parse_error() => BrokenBytes.Try(schema, 100_000);
}
