using Engine;
using Game.Core;
using Messages;

namespace Game.Net.Calls;

public static class SystemHttp
{
    public const string SysConfig = "sysconfig/get";
    public const string SysLogicConfig = "SysLogicConfig";
    public const string Notice = "notice/notice";
    public const string Heart = "heart/beat";
    public const string ContentCheck = "contentCheck0/get";
    public const string HdSetting = "hdSetting/get";
    public const string Open = "open/get";
}

public sealed class SysConfigHttpRequest : HttpRequest<SysConfigReq, SysConfigResp>
{
    public override string path => SystemHttp.SysConfig;

    protected override void packData()
    {
        base.packData();
        body.Data = new SysConfigQuery { Env = EnvUtils.env.ToString() };
    }

    protected override string?[] getTokenFields() =>
        [requestParam.baseInfo.BundleId, requestParam.baseInfo.Channel, requestParam.baseInfo.Os, requestParam.baseInfo.Version];
}

public sealed class SysLogicConfigHttpRequest : HttpRequest<SysLogicConfigReq, SysLogicConfigResp>
{
    public override string path => "sysLogicConfig/get";

    public override string tag => SystemHttp.SysLogicConfig;

    protected override void packData()
    {
        base.packData();
        body.Data = new SysLogicConfigQuery { Env = EnvUtils.env.ToString() };
    }
}

public sealed class NoticeHttpRequest : HttpRequest<NoticeReq, NoticeResp>
{
    public override string path => SystemHttp.Notice;

    protected override void packData()
    {
        base.packData();
        body.Data = new NoticeQuery { Version = Device.AppVersion };
    }
}

public sealed class HeartHttpRequest : HttpRequest<HeartReq, HeartResp>
{
    public override string path => SystemHttp.Heart;
}

public sealed class ContentCheck0HttpRequest : HttpRequest<ContentCheck0Req, ContentCheck0Resp>
{
    public override string path => SystemHttp.ContentCheck;

    public void request(string content)
    {
        body.Query = new ContentCheck0Query { Content = content };
        request();
    }
}

public sealed class RewardChannelGetHttpRequest : HttpRequest<RewardChannelGetReq, RewardChannelGetResp>
{
    public override string path => AccountHttp.RewardChannel;
}

public sealed class OpenGetHttpRequest : HttpRequest<OpenGetReq, OpenGetResp>
{
    public override string path => SystemHttp.Open;
}

public sealed class HdSettingHttpRequest : HttpRequest<HdSettingReq, HdSettingResp>
{
    public override string path => SystemHttp.HdSetting;
}
