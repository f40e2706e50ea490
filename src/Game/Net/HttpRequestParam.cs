using Google.Protobuf;
using Messages;

namespace Game.Net;

/// <summary>The request of a call: its message, with the header that all calls have.</summary>
public class HttpRequestParam
{
    protected const string System = "android"; // the server knows this one system

    public HttpMethod httpMethod { get; private set; } = HttpMethod.Post;

    /// <summary>Kept from one call to the next: a field that a call does not set keeps its value.</summary>
    public IMessage body { get; private set; } = null!;

    public BaseReq baseInfo { get; private set; } = null!;

    public bool isParamInBody => httpMethod != HttpMethod.Get;

    public virtual string contentType => "application/x-protobuf";

    public virtual void initialize<R>(HttpMethod method) where R : IMessage, new()
    {
        httpMethod = method;
        Use(new R());
    }

    /// <summary>Fills the header.</summary>
    /// <returns>The address; for a call without a body it contains the header.</returns>
    public virtual string packBase(string url)
    {
        if (!isParamInBody)
            return AddTo(url);

        baseInfo.Appid = HttpConfig.appId;
        baseInfo.Os = System;
        baseInfo.Version = Device.AppVersion;
        baseInfo.DeviceId = DeviceUtils.deviceId;
        baseInfo.BundleId = CommonConfig.GooglePlayPackageName;
        baseInfo.Imei = DeviceUtils.imei;
        baseInfo.AndroidId = DeviceUtils.androidId;
        if (HttpConfig.region != "")
            baseInfo.Region = HttpConfig.region;
        if (HttpConfig.language != "")
            baseInfo.Region = HttpConfig.language; // both share this field, and the language counts
        if (HttpConfig.userId != "")
            baseInfo.Userid = HttpConfig.userId;
        if (HttpConfig.accountId != "")
            (baseInfo.AccountId, baseInfo.AccountType) = (HttpConfig.accountId, HttpConfig.accountType);
        return url;
    }

    public virtual string genToken(string url, string? token)
    {
        if (string.IsNullOrEmpty(token))
            return url;

        if (!isParamInBody)
            return $"{url}&token={token}";

        baseInfo.Token = token;
        return url;
    }

    public virtual byte[]? getRawData() => isParamInBody ? body.ToByteArray() : null;

    /// <summary>Puts back a message that was sent before.</summary>
    /// <param name="data">What <see cref="getRawData"/> returned for it.</param>
    internal virtual void Recall(byte[]? data)
    {
        if (data != null)
            Use(body.Descriptor.Parser.ParseFrom(data));
    }

    protected void SetMethod(HttpMethod method) => httpMethod = method;

    private void Use(IMessage message)
    {
        body = message;
        var header = message.Descriptor.FindFieldByName("baseinfo").Accessor;
        if (header.GetValue(message) is not BaseReq)
            header.SetValue(message, new BaseReq());
        baseInfo = (BaseReq)header.GetValue(message);
    }

    protected static string AddTo(string url)
    {
        var text = $"{url}?appid={HttpConfig.appId}&os={System}&version={Safe(Device.AppVersion)}";
        if (HttpConfig.IsRemote)
            return text; // a proxy logs addresses, and the device's id is a guest's password

        text += $"&device_id={Safe(DeviceUtils.deviceId)}&imei={Safe(DeviceUtils.imei)}";
        if (DeviceUtils.androidId != "")
            text += $"&android_id={Safe(DeviceUtils.androidId)}";
        if (HttpConfig.region != "")
            text += $"&region={Safe(HttpConfig.region)}";
        if (HttpConfig.userId != "")
            text += $"&userid={Safe(HttpConfig.userId)}";
        if (HttpConfig.accountId != "")
            text += $"&account_id={Safe(HttpConfig.accountId)}&account_type={Safe(HttpConfig.accountType)}";
        return text;

        static string Safe(string value) => Uri.EscapeDataString(value);
    }
}
