using System.Text.Json;
using Game.App;
using Game.Core;
using Game.Data;
using Game.Net;

namespace Server;

/// <summary>General calls before and during the game: time, addresses, notices, heartbeat, closed reward channels, names.</summary>
internal sealed class SystemCalls(ServerDatabase database, PublishedUpdates updates, GameServer server, ServerMode mode) : IServerFeature
{
    /// <summary>The game uploads every 15 seconds: that much is lost at most if a machine dies.</summary>
    private const string LogicConfiguration = """{"packUpdateInterval": 15, "override": {}}""";

    private static readonly string ConfigKey = Settings.Text("systemConfigKey");

    public void AddTo(CallBook calls)
    {
        calls.Add<NTPReq, NTPResp>("ntp/time", (call, _) => new NTPResp { Data = new NTPModel { Time = call.Seconds } });
        calls.Add<SysConfigReq, SysConfigResp>("sysconfig/get", Configuration);
        calls.Add<SysLogicConfigReq, SysLogicConfigResp>("sysLogicConfig/get", (_, _) =>
            new SysLogicConfigResp { Data = new SysLogicConfigModel { Json = LogicConfiguration } });
        calls.Add<NoticeReq, NoticeResp>(NoticeHttp.Notice, LetIn);
        calls.Add<HeartReq, HeartResp>("heart/beat", (call, _) =>
        {
            call.CheckPlayer();
            return new HeartResp { Data = new HeartModel { Version = mode.Public == null ? "" : mode.Version } };
        });
        calls.Add<ContentCheck0Req, ContentCheck0Resp>("contentCheck0/get", (_, request) =>
        {
            var content = request.Query?.Content ?? "";
            return new ContentCheck0Resp { Data = new ContentCheck0Model { Result = !AccountRules.HasBadWord(content), Content = content } };
        });
        calls.Add<RewardChannelGetReq, RewardChannelGetResp>("rewardChannel/get", ClosedChannels);
    }

    /// <summary>
    /// The first call of a start. An older game would drop what it doesn't know of a newer one's save, and this server can't take the save of a game
    /// that is newer than itself. On this machine, updates bring an older game up to date.
    /// </summary>
    private NoticeResp LetIn(Call call, NoticeReq request)
    {
        if (mode.Public != null && VersionUtils.CompareAppVersionMore(call.Header.Version, mode.Version))
            throw new Refusal(NoticeHttp.Closed, "这个服务器的游戏版本较新，请先更新您的游戏。");
        if (mode.Public != null && VersionUtils.CompareAppVersionMore(mode.Version, call.Header.Version))
            throw new Refusal(NoticeHttp.Closed, "这个服务器的游戏版本较旧，请等它的主人更新。");

        return new NoticeResp { Data = new NoticeModel() };
    }

    private SysConfigResp Configuration(Call call, SysConfigReq request)
    {
        Signatures.Check(call.Header, call.Header.BundleId, call.Header.Channel, call.Header.Os, call.Header.Version);
        // The manifest of an update is not signed, so updates are only offered on this machine, and only to a game that can read them.
        var address = mode.Public?.Url ?? server.Address;
        var version = mode.Public == null && request.Data?.ContentForm == PatchDefine.ContentForm ? updates.Newest : 0;
        var json = JsonSerializer.Serialize(new Dictionary<string, object>
        {
            ["loginWindow"] = Settings.Flag("loginWindow"),
            ["codeVersion"] = call.Header.Version, // every version may type gift codes
            ["url"] = new Dictionary<string, object>
            {
                ["default"] = new Dictionary<string, string>
                {
                    ["logicUrl"] = $"{address}/logic/api/v1/", ["cloudUrl"] = $"{address}/cloud/api/v1/", ["authUrl"] = $"{address}/auth/api/v1/",
                    ["cdnUrl"] = address + "/cdn/{0}/",
                },
            },
            ["enableHotUpdate"] = version > 0,
            ["defaultResVersion"] = version,
        });
        return new SysConfigResp { Data = new SysConfigModel { Json = XXTEA.Encrypt(json, ConfigKey) } };
    }

    /// <summary>Called while the game starts, which a refusal would block for ever. Without a session, no channel is closed.</summary>
    private RewardChannelGetResp ClosedChannels(Call call, RewardChannelGetReq request)
    {
        var answer = new RewardChannelGetModel();
        if (call.Session is { Replaced: false } session)
        {
            answer.UserId = session.User;
            answer.ForbiddenChannels.AddRange(database.Read(connection =>
                connection.Rows("SELECT channel FROM closedChannels WHERE user = ?1", row => row.GetString(0), session.User)));
        }

        return new RewardChannelGetResp { Data = answer };
    }
}
