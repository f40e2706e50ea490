using System.Net.Http.Headers;
using Google.Protobuf;

namespace Game.Net;

public delegate void OnHttpAction<T>(T argument);

/// <summary>
/// A kind of call to the server; one object is used for all its calls. Each call ends in exactly one of two events. If there is no answer,
/// some calls are repeated first. A call may begin before the last one has ended.
/// </summary>
public abstract partial class HttpRequest
{
    private static readonly string paramTokenSecert = Settings.Text("requestKey");

    /// <summary>The call whose message is in <see cref="requestParam"/>.</summary>
    private Call? current;

    private int running;

    /// <summary>When the player is shown that this call is running.</summary>
    public HttpIndicatorType indicatorType { get; set; }

    public float indicatorDelay { get; set; } = 0.5f;

    /// <summary>Whether the player is currently shown that this call is running.</summary>
    internal bool showIndicator { get; set; }

    public ServerType serverType { get; private set; }

    public string baseUrl { get; private set; } = "";

    public string urlString { get; private set; } = "";

    /// <summary>
    /// <see cref="HttpStatus.Send"/> while any call runs, otherwise how the last one ended. Listeners that are told of a call's end see how that
    /// one ended.
    /// </summary>
    public HttpStatus status { get; private set; }

    /// <summary>Seconds since the program's start.</summary>
    public double sendTime { get; private set; }

    /// <summary>Whether it keeps its address when the server moves.</summary>
    public bool isConstUrl { get; set; }

    /// <summary>How often a call is repeated if there is no answer.</summary>
    public int retryCount { get; set; }

    /// <summary>Whether the player has not logged in again since the call was sent. If he has, its refusal says nothing about him.</summary>
    public bool isOfThisLogin => current?.Token == HttpConfig.userToken;

    public HttpRequestParam requestParam { get; protected set; } = null!;

    public HttpResponseParam responseParam { get; protected set; } = null!;

    public event OnHttpAction<HttpRequest>? requestSuccEvent;

    public event OnHttpAction<HttpRequest>? requestFailEvent;

    public event OnHttpAction<HttpRequest>? packDataEvent;

    public abstract string path { get; }

    public virtual string tag => path;

    public string url => baseUrl + path;

    protected virtual HttpMethod httpMethods => HttpMethod.Post;

    /// <summary>
    /// Whether the server forgets or counts something with it, so that it gets no answer while the game can't be saved. Save before it is made.
    /// </summary>
    protected virtual bool needsSave => false;

    /// <summary>Unsubscribes the call from the server's address. Call it when the object is no longer used.</summary>
    public void discard() => HttpUtils.changeUrlEvent -= changeUrlEvent;

    /// <summary>For calls with fixed messages.</summary>
    public virtual void initialize(ServerType serverType = ServerType.Logic) =>
        throw new NotSupportedException($"'{path}' names no messages");

    public void initialize<R, A>(ServerType serverType = ServerType.Logic) where R : IMessage, new() where A : IMessage, new()
    {
        Prepare(serverType, new HttpRequestParam(), new HttpResponseParam());
        requestParam.initialize<R>(httpMethods);
        responseParam.initialize<A>(tag);
        onInitialized();
    }

    public void request()
    {
        responseParam.reset();
        if (baseUrl == "") // it was made before there was a server
            baseUrl = HttpConfig.getUrl(serverType);
        urlString = requestParam.packBase(url);
        packData();
        urlString = requestParam.genToken(urlString, genTokenBySecret(getTokenFields(), paramTokenSecert));
        running++;
        post(current = new Call(urlString, requestParam.getRawData()));
    }

    /// <returns>Null without fields, or with more than the key can sign.</returns>
    internal static string? genTokenBySecret(string?[]? fields, string secert)
    {
        if (fields is null or [])
            return null;

        if (secert.Length >= 4 * fields.Length)
            return Signature.Of(secert, fields);

        Log.Error($"len of secert is too short: {secert.Length} fields.Length: {fields.Length}");
        return null;
    }

    protected void Prepare(ServerType type, HttpRequestParam sent, HttpResponseParam received)
    {
        isConstUrl = false;
        serverType = type;
        baseUrl = HttpConfig.getUrl(type);
        HttpUtils.changeUrlEvent -= changeUrlEvent;
        HttpUtils.changeUrlEvent += changeUrlEvent;
        requestParam = sent;
        responseParam = received;
    }

    protected virtual void onInitialized()
    {
        urlString = url;
        status = HttpStatus.Prepare;
    }

    /// <summary>Fills the message before it is sent.</summary>
    protected virtual void packData() => packDataEvent?.Invoke(this);

    /// <summary>The signed fields of the call; null for most calls.</summary>
    protected virtual string?[]? getTokenFields() => null;

    /// <summary>The fields that the answer's signature must cover.</summary>
    protected virtual string?[]? getResultTokenFields() => null;

    protected virtual void postByRequest(HttpRequestMessage request) { }

    private void changeUrlEvent()
    {
        if (!isConstUrl)
            baseUrl = HttpConfig.getUrl(serverType);
    }

    private void post(Call call)
    {
        Log.Info($"post:{url}");
        var message = new HttpRequestMessage(httpMethods, call.Address);
        call.Token = HttpConfig.userToken;
        message.Headers.TryAddWithoutValidation("Authorization", $"Bearer {call.Token}");
        postByRequest(message);
        if (call.Data is { } data)
        {
            message.Content = new ByteArrayContent(data);
            message.Content.Headers.ContentType = new MediaTypeHeaderValue(requestParam.contentType);
        }

        status = HttpStatus.Send;
        sendTime = Time.SinceStart;
        HttpManager.Instance?.addRequest(this);
        WebRequest.Send(message, HttpConfig.timeOut, response => onPostFinished(call, response), needsSave);
    }

    private void onPostFinished(Call call, WebAnswer? response)
    {
        responseParam.accept(response);
        if (responseParam.isSucc && genTokenBySecret(getResultTokenFields(), paramTokenSecert) is { } expected)
            responseParam.verifyToken(expected, HttpUtils.Instance?.sys?.disableToken ?? false);
        if (responseParam.isSucc)
        {
            End(call, HttpStatus.Succ, requestSuccEvent);
            HttpManager.Instance?.removeRequestBySucc(this);
            return;
        }

        Log.Info($"{tag}.response.StatusCode:{responseParam.status} error: {responseParam.errno}");
        if (responseParam.isUnknown && call.Repeats < retryCount)
        {
            call.Repeats++;
            post(call);
            return;
        }

        End(call, HttpStatus.Fail, requestFailEvent);
        HttpManager.Instance?.removeRequestByFail(this);
    }

    private void End(Call call, HttpStatus outcome, OnHttpAction<HttpRequest>? listeners)
    {
        running--;
        status = outcome;
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            if (call != current)
                requestParam.Recall(call.Data); // it tells the listener which call has ended
            current = call;
            Guard.Run(() => ((OnHttpAction<HttpRequest>)listener)(this), tag); // the others are called even if it throws
        }

        status = running > 0 ? HttpStatus.Send : outcome;
        call.Data = null;
    }

    /// <summary>One call, as it was sent.</summary>
    private sealed class Call(string address, byte[]? data)
    {
        public string Address => address;

        /// <summary>Null for a call without a body, and after its end.</summary>
        public byte[]? Data { get; set; } = data;

        public int Repeats { get; set; }

        public string Token { get; set; } = "";
    }
}

/// <summary>A call with fixed messages: the base of most calls.</summary>
public abstract class HttpRequest<R, A> : HttpRequest where R : class, IMessage, new() where A : class, IMessage, new()
{
    /// <summary>The message of the next call. While the end of a call is told, the message that it sent.</summary>
    public R body => (R)requestParam.body;

    /// <summary>The last answer.</summary>
    public A answer => (A)responseParam.body;

    public override void initialize(ServerType serverType = ServerType.Logic) => initialize<R, A>(serverType);
}
