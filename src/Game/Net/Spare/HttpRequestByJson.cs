/*
 * Sends a call as one JSON object and reads its answer as another. initializeByJson creates both
 * halves and must come before the first request. For a call with its parameters in the body,
 * packBase refills the base information, genToken adds the token and getRawData serialises the
 * result, so they have to run in that order. acceptResp then parses the answer and takes status,
 * message and token from its "baseinfo".
 */
using System.Text;

namespace Game.Net;

/// <summary>A call whose request and answer are JSON objects.</summary>
public abstract class HttpRequestByJson : HttpRequest
{
    public void initializeByJson<P, Q>(ServerType serverType = ServerType.Logic)
        where P : HttpRequestParamByJson, new() where Q : HttpResponseParamByJson, new()
    {
        var sent = new P();
        var received = new Q();
        Prepare(serverType, sent, received);
        sent.initialize(httpMethods);
        received.initialize(tag);
        onInitialized();
    }
}

public class HttpRequestParamByJson : HttpRequestParam
{
    /// <summary>
    /// Hides the inherited body: code that holds this object as an HttpRequestParam reaches the
    /// other one.
    /// </summary>
    public new Dictionary<string, object?> body { get; } = [];

    public new Dictionary<string, object?> baseInfo { get; } = [];

    public override string contentType => "application/json";

    public void initialize(HttpMethod method)
    {
        SetMethod(method);
        // The body keeps a reference to this dictionary, so later changes to baseInfo are sent
        // without storing it again.
        body["baseinfo"] = baseInfo;
    }

    public override string packBase(string url)
    {
        if (!isParamInBody)
            return AddTo(url);

        // Emptied first, because the optional entries below are only ever added: after a logout
        // that leaves userId empty, the old "userid" would otherwise be sent again.
        baseInfo.Clear();
        baseInfo["appid"] = HttpConfig.appId;
        baseInfo["os"] = System;
        baseInfo["version"] = Device.AppVersion;
        baseInfo["device_id"] = DeviceUtils.deviceId;
        baseInfo["imei"] = DeviceUtils.imei;
        baseInfo["android_id"] = DeviceUtils.androidId;
        if (HttpConfig.region != "")
            baseInfo["region"] = HttpConfig.region;
        if (HttpConfig.userId != "")
            baseInfo["userid"] = HttpConfig.userId;
        if (HttpConfig.accountId != "")
            (baseInfo["account_id"], baseInfo["account_type"]) = (HttpConfig.accountId, HttpConfig.accountType);
        return url;
    }

    public override string genToken(string url, string? token)
    {
        if (!isParamInBody || string.IsNullOrEmpty(token))
            return base.genToken(url, token);

        // The URL stays as it is, since the token travels in the body. Set before packBase, it
        // would be cleared again.
        baseInfo["token"] = token;
        return url;
    }

    public override byte[]? getRawData() => isParamInBody ? Encoding.UTF8.GetBytes(JsonParse.SerializeObject(body)) : null;

    internal override void Recall(byte[]? data) { } // nothing reads it again
}

public class HttpResponseParamByJson : HttpResponseParam
{
    public new Dictionary<string, object?>? baseInfo { get; private set; }

    /// <summary>The whole answer.</summary>
    public Dictionary<string, object?>? result { get; private set; }

    public void initialize(string tag) => this.tag = tag;

    protected override void acceptResp(WebAnswer response)
    {
        var text = Encoding.UTF8.GetString(response.Body);
        if (text == "")
        {
            Log.Info($"{tag}.onPostFinished: text is null");
            errno = HttpErrorNo.EmptyResponse;
            return;
        }

        result = JsonParse.DeserializeObject<Dictionary<string, object?>>(text);
        if (result == null)
        {
            Log.Info($"{tag}DeserializeObject text failed:{text}");
            errno = HttpErrorNo.UnpackError;
            return;
        }

        // Finish only says that the text was read as an object; the server's own verdict is in
        // status.
        errno = HttpErrorNo.Finish;
        baseInfo = result.GetValueOrDefault("baseinfo") as Dictionary<string, object?>;
        status = baseInfo.intValue("status");
        message = baseInfo.stringValue("message", "");
        token = baseInfo.stringValue("token", "");
    }
}
