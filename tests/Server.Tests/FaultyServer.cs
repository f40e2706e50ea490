using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using Google.Protobuf;
using Messages;

namespace Server.Tests;

public enum Fault
{
    Refuse,
    Break,

    /// <summary>The call is delayed until the fault is removed.</summary>
    Silence,

    /// <summary>The call never reaches the server, and gets no answer.</summary>
    Lost,

    /// <summary>The connection ends before the answer.</summary>
    Gone,

    /// <summary>The connection ends at once, and the server gets the call when the test delivers it.</summary>
    Late,

    /// <summary>The connection ends after half of the answer.</summary>
    Cut,

    /// <summary>Half of the answer arrives, then nothing.</summary>
    Stall,
    Damage,
    DamageOnce,

    /// <summary>The server gets the call twice, as some proxies do it. The second answer arrives.</summary>
    Twice,
}

/// <summary>A proxy between the game and its server that makes one call fail until the fault is removed.</summary>
internal sealed class FaultyServer : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly HttpClient client = new();
    private readonly ConcurrentDictionary<string, int> held = [];
    private readonly List<Call> late = [];
    private readonly string server;

    public FaultyServer(string server)
    {
        this.server = server;
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
        }

        listener.Prefixes.Add(Address + "/");
        listener.Start();
        MainThread.CountHeldUp = () => held.GetValueOrDefault(FaultyCall ?? ""); // the frames would wait for them
        _ = Serve();
    }

    public string Address { get; }

    /// <summary>The call that fails, such as "cloud/user/get"; null for none.</summary>
    public string? FaultyCall { get; set; }

    public Fault Fault { get; set; }

    /// <summary>The last call that failed.</summary>
    public string? LastFaultyCall { get; private set; }

    /// <summary>The requests, such as "GET /cdn/2/texts.resource bytes=100-".</summary>
    public ConcurrentQueue<string> Asked { get; } = [];

    /// <summary>Whether a call is held back, or its answer.</summary>
    public bool IsHolding => held.GetValueOrDefault(FaultyCall ?? "") > 0;

    /// <summary>The calls that wait for <see cref="Deliver"/>.</summary>
    public int LateCalls => late.Count;

    /// <summary>Brings the server a call that the game has given up, and waits for the answer.</summary>
    public void Deliver(int which)
    {
        var call = late[which];
        late.RemoveAt(which);
        TestServer.Wait(() => Forward(call));
    }

    public void Dispose()
    {
        (FaultyCall, MainThread.CountHeldUp) = (null, null);
        listener.Close();
        client.Dispose();
    }

    private async Task Serve()
    {
        try
        {
            while (true)
                _ = Answer(await listener.GetContextAsync());
        }
        catch (Exception end) when (end is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Answer(HttpListenerContext context)
    {
        var (request, answer, call) = (context.Request, context.Response, FaultyCall);
        Asked.Enqueue($"{request.HttpMethod} {request.Url!.AbsolutePath} {request.Headers["Range"]}".TrimEnd());
        Fault? fault = request.Url.AbsolutePath == $"/{call?.Replace("cloud/", "cloud/api/v1/").Replace("logic/", "logic/api/v1/")}"
            ? Fault
            : null;
        if (fault != null)
            LastFaultyCall = call;
        if (fault is Fault.Silence or Fault.Lost)
            await Hold(call!);

        var received = await Received(request);
        if (fault == Fault.Late)
            late.Add(received);
        if (fault == Fault.Twice)
            await Forward(received);
        var (status, length, body) = fault switch
        {
            Fault.Break => (500, 0, []),
            Fault.Gone or Fault.Lost or Fault.Late => (200, 100, []),
            Fault.Refuse when call!.StartsWith("cdn/", StringComparison.Ordinal) => (403, 0, []),
            Fault.Refuse => (200, null, new BasicResp { Baseinfo = new BaseResp { Status = -7, Message = "no" } }.ToByteArray()),
            _ => await Forward(received),
        };
        if (fault is Fault.Damage or Fault.DamageOnce && body.Length > 0)
        {
            body[^1] ^= 1;
            FaultyCall = fault == Fault.DamageOnce ? null : call;
        }

        answer.StatusCode = status;
        answer.ContentLength64 = length ?? body.Length;
        answer.KeepAlive = false; // the listener drops used connections without a word, which would be one fault more
        await answer.OutputStream.WriteAsync(fault is Fault.Cut or Fault.Stall ? body[..(body.Length / 2)] : body);
        if (fault == Fault.Stall && body.Length > 0)
            await Hold(call!);
        answer.Close();
    }

    private async Task Hold(string call)
    {
        held.AddOrUpdate(call, 1, static (_, count) => count + 1);
        while (FaultyCall == call)
            await Task.Delay(2);
        held.AddOrUpdate(call, 0, static (_, count) => count - 1);
    }

    private static async Task<Call> Received(HttpListenerRequest request)
    {
        using var body = new MemoryStream();
        await request.InputStream.CopyToAsync(body);
        return new(request.HttpMethod, request.RawUrl!, body.ToArray(), request.ContentType, request.Headers["Authorization"], request.Headers["Range"]);
    }

    private async Task<(int Status, long? Length, byte[] Body)> Forward(Call call)
    {
        using var message = new HttpRequestMessage(new HttpMethod(call.Method), server + call.Path);
        if (call.Body.Length > 0)
        {
            message.Content = new ByteArrayContent(call.Body);
            message.Content.Headers.TryAddWithoutValidation("Content-Type", call.ContentType);
        }

        message.Headers.TryAddWithoutValidation("Authorization", call.Authorization);
        message.Headers.TryAddWithoutValidation("Range", call.Range);
        using var answer = await client.SendAsync(message);
        return ((int)answer.StatusCode, answer.Content.Headers.ContentLength, await answer.Content.ReadAsByteArrayAsync());
    }

    private sealed record Call(string Method, string Path, byte[] Body, string? ContentType, string? Authorization, string? Range);
}
