using System.Net;
using WebRequest = Game.Net.WebRequest;

namespace Game.App;

/// <summary>
/// One exchange with a web server, beside the game. It ends when it takes too long, and when nothing has come for a while.
/// </summary>
public sealed class WebTransfer(int seconds) : IDisposable
{
    private readonly CancellationTokenSource end = new(TimeSpan.FromSeconds(seconds), Time.Clock);
    private long received;

    /// <summary>So long a server may say nothing.</summary>
    internal static TimeSpan Silence { get; set; } = TimeSpan.FromSeconds(15);

    public long Received => Interlocked.Read(ref received);

    /// <summary>What the server has announced; 0 until then.</summary>
    public long Expected { get; private set; }

    public CancellationToken Ended => end.Token;

    /// <summary>Ends with the answer's headers.</summary>
    /// <exception cref="HttpRequestException">Nobody answers, or he refuses.</exception>
    public async Task<HttpResponseMessage> Send(HttpMethod method, string url, Action<HttpRequestMessage>? fill = null)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
            throw new HttpRequestException("no address in the web");

        using var message = new HttpRequestMessage(method, address);
        fill?.Invoke(message);
        var answer = await Hear(patience => WebRequest.Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, patience));
        if (answer.StatusCode is HttpStatusCode.OK or HttpStatusCode.PartialContent)
            return answer;

        answer.Dispose();
        throw new HttpRequestException($"HTTP {(int)answer.StatusCode}");
    }

    /// <param name="take">Gets the buffer with so many bytes of the body, block after block.</param>
    public async Task Receive(HttpResponseMessage answer, byte[] buffer, Action<byte[], int> take)
    {
        Expected = answer.Content.Headers.ContentLength ?? 0;
        await using var body = await Hear(answer.Content.ReadAsStreamAsync);
        while (await Hear(patience => body.ReadAsync(buffer, patience).AsTask()) is > 0 and var length)
        {
            take(buffer, length);
            Interlocked.Add(ref received, length);
        }
    }

    public void Dispose() => end.Cancel();

    /// <summary>A broken connection must not look like a broken disk.</summary>
    private async Task<T> Hear<T>(Func<CancellationToken, Task<T>> listen)
    {
        using var silence = new CancellationTokenSource(Silence, Time.Clock);
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(Ended, silence.Token);
        try
        {
            return await listen(patience.Token);
        }
        catch (Exception trouble) when (trouble is IOException or OperationCanceledException)
        {
            throw new HttpRequestException(trouble is IOException ? trouble.Message : "Request timeout", trouble);
        }
    }
}
