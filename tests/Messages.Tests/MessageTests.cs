using Google.Protobuf;

namespace Messages.Tests;

public class MessageTests
{
    static readonly Schema schema = new(typeof(BaseReq).Assembly);

    [Fact]
    public void Every_file_holds_the_messages_and_fields_that_the_other_side_expects() =>
        schema.AssertIs("schema.txt");

    [Theory]
    // A number, a text, a number below zero, and nothing at all for what has its default.
    [InlineData("BaseResp", """{ "status": -107, "message": "", "token": "ab" }""", "08 95FFFFFFFFFFFFFFFF01  1A 02 6162")]
    [InlineData("OpenGetModel", """{ "beginTime": 100, "isOpen": true }""", "08 64  20 01")]
    // An empty header is there, a missing one is not.
    [InlineData("OpenGetResp", """{ "baseinfo": {} }""", "0A 00")]
    [InlineData("OpenGetResp", "{}", "")]
    // Lists: texts one by one, numbers packed.
    [InlineData("AllGetQuery", """{ "keys": ["a", "b"], "rankTypes": [1, 300] }""", "0A 01 61  0A 01 62  12 03 01AC02")]
    // Maps: an entry with key and value each.
    [InlineData("AllInteractGetModel", """{ "infos": { "shield": 2 } }""", "0A 11  0A 06 736869656C64  11 0000000000000040")]
    [InlineData("OpenGetResp", """{ "datas": { "5": { "period": 2 } } }""", "12 06  08 05  12 02 18 02")]
    [InlineData("ClanAddDonateResp", """{ "donates": { "4294967296": { "donateId": "4294967296" } } }""",
        "1A 0E  08 8080808010  12 06 08 8080808010")]
    [InlineData("HdSettingResp", """{ "datas": { "hd3": {} } }""", "12 07  0A 03 686433  12 00")]
    // The same two fields, numbered one way in the request and the other way in the answer.
    [InlineData("RewardChannelSetQuery", """{ "userId": "u1", "forbiddenChannels": ["sgw"] }""", "0A 03 736777  12 02 7531")]
    [InlineData("RewardChannelGetModel", """{ "userId": "u1", "forbiddenChannels": ["sgw"] }""", "0A 02 7531  12 03 736777")]
    public void Messages_are_written_and_read_byte_by_byte(string name, string json, string hex) => schema.AssertBytes(name, json, hex);

    [Fact]
    public void A_newer_servers_fields_are_kept()
    {
        byte[] bytes = [0x08, 0x01, 0x22, 0x01, 0x61];

        Assert.Equal(bytes, BaseResp.Parser.ParseFrom(bytes).ToByteArray());
    }

    [Fact]
    public void Broken_bytes_end_in_a_parse_error() => BrokenBytes.Try(schema, 100_000);
}
