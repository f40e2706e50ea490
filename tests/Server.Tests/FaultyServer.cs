using System.Net;
using System.Net.Sockets;
using Google.Protobuf;
using Messages;

namespace Server.Tests;

public enum Fault { Refuse, Break, Silence }

/// <summary>Stands between the game and its server and lets one call go wrong until it is mended.</summary>
internal sealed class FaultyServer : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly HttpClient client = new();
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
        _ = Serve();
    }

    public string Address { get; }

    /// <summary>"cloud/user/get" for example; none when all is well.</summary>
    public string? FaultyCall { get; set; }

    public Fault Fault { get; set; }

    public void Dispose()
    {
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
        using var answer = context.Response;
        var isFaulty = context.Request.Url!.AbsolutePath == $"/{FaultyCall?.Replace("cloud/", "cloud/api/v1/").Replace("logic/", "logic/api/v1/")}";
        while (isFaulty && Fault == Fault.Silence && FaultyCall != null)
            await Task.Delay(20);

        var (status, body) = !isFaulty || Fault == Fault.Silence
            ? await Forward(context.Request)
            : Fault == Fault.Break ? (500, [])
            : (200, new BasicResp { Baseinfo = new BaseResp { Status = -7, Message = "no" } }.ToByteArray());
        answer.StatusCode = status;
        answer.KeepAlive = false; // the listener drops used connections without a word, which would be one fault more
        await answer.OutputStream.WriteAsync(body);
    }

    private async Task<(int Status, byte[] Body)> Forward(HttpListenerRequest request)
    {
        using var body = new MemoryStream();
        await request.InputStream.CopyToAsync(body);
        using var message = new HttpRequestMessage(new HttpMethod(request.HttpMethod), server + request.RawUrl);
        if (body.Length > 0)
        {
            message.Content = new ByteArrayContent(body.ToArray());
            message.Content.Headers.TryAddWithoutValidation("Content-Type", request.ContentType);
        }

        message.Headers.TryAddWithoutValidation("Authorization", request.Headers["Authorization"]);
        using var answer = await client.SendAsync(message);
        return ((int)answer.StatusCode, await answer.Content.ReadAsByteArrayAsync());
    }
}
