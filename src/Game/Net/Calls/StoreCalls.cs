/*
 * Fills and starts the calls for store orders and redeem codes. Each typed request method puts a
 * fresh or given query object into body.Data, which replaces the earlier one whole, and then
 * starts the inherited request(). An order is asked for with the details of the product and the
 * player; the gain and complete calls pass just its id and instId.
 */
using System.Globalization;
using Messages;

namespace Game.Net;

public static class SvrOrderHttp
{
    public const string InstComplete = "svrOrder/instComplete";
    public const string InstGain = "svrOrder/instGain";
    public const string InstGet = "svrOrder/instGet";
}

public static class RedeemHttp
{
    public const string Get = "redeem/get";
    public const string Use = "redeem/use";
}

public sealed class SvrOrderInstGetHttpRequest : HttpRequest<SvrOrderInstGetReq, SvrOrderInstGetResp>
{
    public override string path => SvrOrderHttp.InstGet;

    /// <summary>
    /// The cost id is sent as text in CostType, so 5 goes out as the string 5, written the same
    /// under each system language. Many of the arguments are ints side by side, so a wrong order
    /// would still compile.
    /// </summary>
    public void request(int id, int productId, string productType, int costId, int count, int vipLevel, int maxStage, int storeItemId)
    {
        body.Data = new SvrOrderInstGetQuery
        {
            Id = id, ProductId = productId, ProductType = productType, CostType = costId.ToString(CultureInfo.InvariantCulture), Count = count,
            VipLevel = vipLevel, MaxStage = maxStage, StoreItemId = storeItemId,
        };
        request();
    }
}

public sealed class SvrOrderInstGainHttpRequest : HttpRequest<SvrOrderInstGainReq, SvrOrderInstGainResp>
{
    public override string path => SvrOrderHttp.InstGain;

    public void request(int id, int instId)
    {
        body.Data = new SvrOrderInstGainQuery { Id = id, InstId = instId };
        request();
    }
}

public sealed class SvrOrderInstCompleteHttpRequest : HttpRequest<SvrOrderInstCompleteReq, SvrOrderInstCompleteResp>
{
    public override string path => SvrOrderHttp.InstComplete;

    protected override bool needsSave => true;

    public void request(int id, int instId)
    {
        body.Data = new SvrOrderInstCompleteQuery { Id = id, InstId = instId };
        request();
    }
}

public sealed class RedeemUseHttpRequest : HttpRequest<RedeemUseReq, RedeemUseResp>
{
    public override string path => RedeemHttp.Use;

    public void request(RedeemUseQuery query)
    {
        body.Data = query;
        request();
    }

    /// <summary>
    /// Sets the code and leaves the query's other fields at their defaults. Use the overload with a
    /// query to send more than that.
    /// </summary>
    public void request(string code) => request(new RedeemUseQuery { Code = code });
}
