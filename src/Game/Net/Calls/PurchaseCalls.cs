/*
 * Sends the calls about in-app purchases and chooses what is signed in two of them. Those two
 * override getTokenFields and let IAPHttp.Signed put the app id, bundle id and user id before
 * their own fields. The completing call keeps the fields of the base class.
 */
using System.Globalization;
using Messages;

namespace Game.Net;

public static class IAPHttp
{
    public const string InstGet = "iap/instGet";
    public const string Pending = "iap/pending";
    public const string InstComplete = "iap/instComplete";

    /// <summary>The signed fields of a call about a purchase: its sender, then its own fields.</summary>
    public static string?[] Signed(BaseReq header, params string[] fields) =>
        [header.Appid.ToString(CultureInfo.InvariantCulture), header.BundleId, header.Userid, .. fields];
}

public sealed class IAPInstGetHttpRequest : HttpRequest<IAPInstGetReq, IAPInstGetResp>
{
    public override string path => IAPHttp.InstGet;

    public void request(string productId, string? extraParam)
    {
        body.Data = new IAPInstGetQuery { ProductId = productId, Channel = CommonConfig.Channel, ExtraParam = extraParam ?? "" };
        request();
    }

    /// <summary>
    /// Product and channel follow the three header fields, and this order is part of what is
    /// signed. They are read from body.Data, so request has to fill it first; without it both count
    /// as empty text.
    /// </summary>
    protected override string?[] getTokenFields() =>
        IAPHttp.Signed(requestParam.baseInfo, body.Data?.ProductId ?? "", body.Data?.Channel ?? "");
}

public sealed class IAPPendingHttpRequest : HttpRequest<IAPPendingReq, IAPPendingResp>
{
    public override string path => IAPHttp.Pending;

    protected override string?[] getTokenFields() => IAPHttp.Signed(requestParam.baseInfo, requestParam.baseInfo.Os);
}

public sealed class IAPInstCompleteHttpRequest : HttpRequest<IAPInstCompleteReq, IAPInstCompleteResp>
{
    public override string path => IAPHttp.InstComplete;

    public void request(int orderId)
    {
        body.Data = new IAPInstCompleteQuery { OrderId = orderId };
        request();
    }
}
