/*
 * Plays a clan member by sending requests over a logged-in Player, with no game behind it. Clan
 * calls pass through Call, which adds the common path and blocks until the answer is there, and
 * Status reduces such an answer to its number. Chat has a path of its own in BeginChat, on which
 * Chat waits. Found joins several calls into a finished clan. The object remembers just its login,
 * so callers pass the clan's id where a request needs it.
 */
using Google.Protobuf;
using Messages;

namespace Server.Tests;

/// <summary>
/// A clan member without a running game, who only calls the server. Methods that return a number return the answer's status.
/// </summary>
public sealed class ClanCaller(TestServer server)
{
    /// <summary>
    /// Logs in while the object is built, so the server must be running by then.
    /// </summary>
    private readonly Player player = server.LoggedInPlayer();

    public string Id => player.Id;

    /// <summary>Uploads tables of a saved game.</summary>
    public void Save(IEnumerable<(string Table, string Json)> game) => TestServer.Wait(async () =>
    {
        // The tables go up one after the other, and the first that is refused ends the upload with
        // a failed assertion.
        foreach (var (table, json) in game)
            Assert.Equal(0, (await player.Save(table, json)).Baseinfo.Status);
    });

    public ClanModel Get() => Call("get", new ClanGetReq(), ClanGetResp.Parser).Data;

    public int Create(string name) => Status("create", new ClanCreateReq { Data = new() { Name = name } });

    public IList<ClanModel> Search(ClanSearchType type, int clan = -1) =>
        Call("search", new ClanSearchReq { Type = (int)type, Data = new() { Id = clan } }, ClanSearchResp.Parser).Datas;

    public int Apply(int clan) => Status("applyJoin", new ClanApplyJoinReq { Data = new() { Id = clan } });

    /// <summary>
    /// Has to be called on a member who may decide, with the applicant's id; Found calls it on the
    /// founder.
    /// </summary>
    public int Reply(int clan, string user, bool accepts = true) => Status(
        "replyJoin", new ClanReplyJoinReq { Data = new() { Id = clan }, ReplyJoin = new() { UserId = user, Reply = accepts } });

    public int Remove(int clan, string user) => Status("quit", new ClanQuitReq { Data = new() { Id = clan }, UserId = user });

    public int Appoint(string user, int role) => Status("updateRole", new ClanUpdateRoleReq { UserId = user, Role = role });

    /// <summary>
    /// The count is added to what the clan has under this key: 2 from here and 2 from the game make
    /// 4.
    /// </summary>
    public ClanModel Count(int clan, string key, double count) =>
        Call("update", new ClanUpdateReq { Data = new() { Id = clan }, Infos1 = { [key] = count } }, ClanUpdateResp.Parser).Data;

    public ClanAddDonateResp Ask(int equipment) =>
        Call("addDonate", new ClanAddDonateReq { EquipmentId = equipment }, ClanAddDonateResp.Parser);

    /// <summary>
    /// Takes the request as Ask or Get returned it, because the server needs both its number and
    /// its equipment.
    /// </summary>
    public int Give(ClanDonateModel request, int count = 1) =>
        Status("updateDonate",
            new ClanUpdateDonateReq { DonateId = request.DonateId, EquipmentId = request.EquipmentId, Count = count });

    /// <summary>Reports the mystery trials that he has found.</summary>
    public void Report(params TrialSetQuery[] found)
    {
        // Keyed by module, so two trials of the same module in one call throw an
        // ArgumentException.
        var request = new TrialSetReq { Datas = { found.ToDictionary(static trial => trial.Module) } };
        Assert.Equal(0, TestServer.Wait(() => player.Call("logic/api/v1/trial/set", request, TrialSetResp.Parser)).Baseinfo.Status);
    }

    public ClanStartTrialResp Start() => Call("startTrial", new ClanStartTrialReq(), ClanStartTrialResp.Parser);

    /// <summary>
    /// The period is the clan's week, counted from 1. After a week has passed the caller must name
    /// the new one.
    /// </summary>
    public int Stop(double share, int period = 1) => Status("stopTrial", new ClanStopTrialReq { Score = share, Period = period });

    public ClanTrialGetRewardResp Reward() => Call("trialGetReward", new ClanTrialGetRewardReq(), ClanTrialGetRewardResp.Parser);

    public int Acknowledge(int period) => Status("trialGetRewardAck", new ClanTrialGetRewardAckReq { Period = period });

    public ChatResp Chat(string path, int clan, string payload = "", long line = 0) =>
        TestServer.Wait(() => BeginChat(path, clan, payload, line));

    /// <summary>
    /// Returns the running call, so a test can open a long poll and act while it waits. The group
    /// is built from the id: clan 7 becomes "7_dev_chartRoom". With a line's id, the history gives
    /// the lines before it.
    /// </summary>
    public Task<ChatResp> BeginChat(string path, int clan, string payload = "", long line = 0) =>
        player.Call($"chat/api/v1/{path}",
            new ChatReq { Group = $"{clan}_dev_chartRoom", Text = payload, Line = line }, ChatResp.Parser);

    /// <summary>
    /// The text goes into the JSON as it is, so it must not hold a quote or a backslash.
    /// </summary>
    public int Say(int clan, string text) => Chat(ChatHttp.Send, clan, $$"""{"t":0,"txt":"{{text}}"}""").Baseinfo.Status;

    /// <returns>The clan's id.</returns>
    public int Found(string name, params ClanCaller[] members)
    {
        Assert.Equal(0, Create(name));
        // Create returns a status alone, so the id comes from a second call.
        var clan = Get().Id;
        // A tuple is evaluated from left to right, so each member has applied before the founder
        // replies.
        foreach (var member in members)
            Assert.Equal((0, 0), (member.Apply(clan), Reply(clan, member.Id)));
        return clan;
    }

    /// <summary>
    /// Any answer can be read as BasicResp as long as it keeps Baseinfo in the same field, because
    /// protobuf passes over fields that a type doesn't know.
    /// </summary>
    private int Status(string path, IMessage request) => Call(path, request, BasicResp.Parser).Baseinfo.Status;

    private T Call<T>(string path, IMessage request, MessageParser<T> parser) where T : IMessage<T> =>
        TestServer.Wait(() => player.Call($"logic/api/v1/clan/{path}", request, parser));
}
