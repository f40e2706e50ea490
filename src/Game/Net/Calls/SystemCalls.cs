/*
 * Asks the server for settings and notices, sends the heartbeat and has a text checked. Most of
 * these calls take no arguments and are started by the inherited request(). Where such a call
 * needs a query, packData builds it from the environment or the app's version after the base class
 * has packed its part. The content check instead gets its text through a typed request method.
 */
using Messages;

namespace Game.Net;

public static class SysConfigHttp
{
    public const string SysConfig = "sysconfig/get";
}

public static class SysLogicConfigHttp
{
    /// <summary>
    /// This is the tag of its call and not the path, which the request class writes out itself.
    /// Using it as the path would address something else.
    /// </summary>
    public const string SysLogicConfig = "SysLogicConfig";
}

public static class NoticeHttp
{
    public const string Notice = "notice/notice";

    /// <summary>The statuses with which a server lets nobody in: the game needs an update, or the player reads the answer's message.</summary>
    public const int UpdateNeeded = -1, Closed = -2;
}

public static class HeartHttp
{
    public const string Heart = "heart/beat";
}

public static class ContentCheck0Http
{
    public const string Get = "contentCheck0/get";
}

public static class HdSettingHttp
{
    public const string Get = "hdSetting/get";
}

public static class OpenHttp
{
    public const string Get = "open/get";
}

public sealed class SysConfigHttpRequest : HttpRequest<SysConfigReq, SysConfigResp>
{
    public override string path => SysConfigHttp.SysConfig;

    /// <summary>
    /// The query is built anew at each packing, so callers just start request() and can't forget to
    /// fill it.
    /// </summary>
    protected override void packData()
    {
        base.packData();
        body.Data = new SysConfigQuery { Env = EnvUtils.env.ToString(), ContentForm = PatchDefine.ContentForm };
    }

    /// <summary>
    /// Signs four header values and nothing of the query, so Env and ContentForm aren't covered.
    /// The order is part of what is signed.
    /// </summary>
    protected override string?[] getTokenFields() =>
        [requestParam.baseInfo.BundleId, requestParam.baseInfo.Channel, requestParam.baseInfo.Os, requestParam.baseInfo.Version];
}

public sealed class SysLogicConfigHttpRequest : HttpRequest<SysLogicConfigReq, SysLogicConfigResp>
{
    public override string path => "sysLogicConfig/get";

    public override string tag => SysLogicConfigHttp.SysLogicConfig;

    protected override void packData()
    {
        base.packData();
        body.Data = new SysLogicConfigQuery { Env = EnvUtils.env.ToString() };
    }
}

public sealed class NoticeHttpRequest : HttpRequest<NoticeReq, NoticeResp>
{
    public override string path => NoticeHttp.Notice;

    protected override void packData()
    {
        base.packData();
        body.Data = new NoticeQuery { Version = Device.AppVersion };
    }
}

public sealed class HeartHttpRequest : HttpRequest<HeartReq, HeartResp>
{
    public override string path => HeartHttp.Heart;
}

public sealed class ContentCheck0HttpRequest : HttpRequest<ContentCheck0Req, ContentCheck0Resp>
{
    public override string path => ContentCheck0Http.Get;

    /// <summary>
    /// A new query is made for each text, so nothing of the one checked before remains.
    /// </summary>
    public void request(string content)
    {
        body.Query = new ContentCheck0Query { Content = content };
        request();
    }
}

/// <summary>
/// Its path constant belongs to AccountHttp, so a change of the account paths can reach this call
/// too.
/// </summary>
public sealed class RewardChannelGetHttpRequest : HttpRequest<RewardChannelGetReq, RewardChannelGetResp>
{
    public override string path => AccountHttp.RewardChannel;
}

public sealed class OpenGetHttpRequest : HttpRequest<OpenGetReq, OpenGetResp>
{
    public override string path => OpenHttp.Get;
}

public sealed class HdSettingHttpRequest : HttpRequest<HdSettingReq, HdSettingResp>
{
    public override string path => HdSettingHttp.Get;
}
