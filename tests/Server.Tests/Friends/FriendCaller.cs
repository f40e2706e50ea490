/*
 * Plays the second person in a friendship test by logging a new player into the test server and
 * posting requests in his name. The public methods build one request apiece and hand it to Call,
 * which prefixes the API path and blocks until the answer is parsed. Status reduces an answer to
 * its status number, where the tests expect 0 for an accepted call.
 */
using Google.Protobuf;
using Messages;

namespace Server.Tests;

/// <summary>
/// A friend without a running game, who only calls the server. Methods that return a number return the answer's status.
/// </summary>
public sealed class FriendCaller
{
    /// <summary>
    /// The count is the rate times the base reward of house 1: 4 × 100 = 400.
    /// </summary>
    public const string Raid = """{"rate":4,"cnt":400,"hl":1}""";
    public const string Ruin = """{"partId":1,"level":1,"succ":true}""";

    private readonly Player player;

    public FriendCaller(TestServer server, string name = "隔壁老王")
    {
        player = server.LoggedInPlayer();
        TestServer.Wait(() => player.Save("player", $$"""{"showName":"{{name}}","avId":3}"""));
    }

    public string Id => player.Id;

    public static string Gift(int count = 1) => $$"""{"sid":{{StickerId}},"cnt":{{count}}}""";

    /// <summary>
    /// Picks the lowest id in the sticker table, compared as numbers so that 9 comes before 10. The
    /// file is read again at each use, and an empty table throws.
    /// </summary>
    public static int StickerId => JsonParse
        .DeserializeObject<Dictionary<string, object?>>(
            FileUtils.Instance.LoadFromFile<Engine.Assets.TextAsset>("sticker.json")!.Text)
        .dictionaryValue("config")!.Keys.Min(int.Parse);

    /// <summary>
    /// Saves a house whose part 1 stands at level 3, the part that Ruin names. Matchmaking finds
    /// nobody until some player has such a house.
    /// </summary>
    public void BuildHouse() => TestServer.Wait(() => player.Save("house", """{"data":{"1":{"part":{"1":{"upgrade":{"level":3}}}}}}""", 200));

    public FriendAllModel Get() => Call("friend/get", new FriendGetReq(), FriendGetResp.Parser).Data;

    public string Match() => Call("friend/matchUser", new FriendMatchUserReq(), FriendMatchUserResp.Parser).Data.UserId;

    public int Ask(string user) => Status("friend/applyAdd", new FriendApplyAddReq { UserId = user });

    public int FollowLink(string user) => Status("friend/add", new FriendAddReq { UserId = user, Type = "deeplink" });

    public int Reply(int request, bool accepts = true) =>
        Status("friend/replyAdd", new FriendReplyAddReq { MsgId = request, Reply = accepts });

    public int Part(string user) => Status("friend/remove", new FriendRemoveReq { UserId = user });

    public int Send(string user, int type, string content) =>
        Status("friend/applyMsg", new FriendApplyMsgReq { UserId = user, MsgType = type, MsgContent = content });

    /// <summary>
    /// Null when the answer carries no message, as happens to someone who accepts a gift meant for
    /// another.
    /// </summary>
    public FriendMsgModel? Accept(int message) => Call(
        "friend/replyMsg", new FriendReplyMsgReq { Data = new() { MsgId = message, Reply = true } },
            FriendReplyMsgResp.Parser).Msg;

    public int Settle(int message, string content) => Status(
        "friend/replyMulMsg",
        new FriendReplyMulMsgReq { Data = { new FriendReplyMsgQuery { MsgId = message, Reply = true, MsgContent = content } } });

    public int Shield() =>
        Status("all/interactSet", new AllInteractSetReq { Data = { new AllInteractSetQuery { Key = "shield", Value = 1 } } });

    public double ShieldsOf(string user) =>
        Call("all/interactGet", new AllInteractGetReq { UserId = user }, AllInteractGetResp.Parser).Data.Infos.GetValueOrDefault("shield");

    /// <summary>
    /// Two crossing requests make a friendship without a reply, so both sides ask and both must get
    /// 0. Returning this lets a test write Caller().Befriend(other).
    /// </summary>
    public FriendCaller Befriend(FriendCaller other)
    {
        Assert.Equal((0, 0), (Ask(other.Id), other.Ask(Id)));
        return this;
    }

    private int Status(string path, IMessage request) => Call(path, request, BasicResp.Parser).Baseinfo.Status;

    private T Call<T>(string path, IMessage request, MessageParser<T> parser) where T : IMessage<T> =>
        TestServer.Wait(() => player.Call($"logic/api/v1/{path}", request, parser));
}
