using System.Net;
using WebRequest = Game.Net.WebRequest;

namespace Game.App;

/// <summary>
/// One exchange with a web server, in the background. It fails when it takes too long, or when nothing arrives for a while.
/// </summary>
public sealed class WebTransfer(int seconds) : IDisposable
{
    private readonly CancellationTokenSource end = new(TimeSpan.FromSeconds(seconds), Time.Clock);
    private long received;

    /// <summary>How long a server may send nothing.</summary>
    internal static TimeSpan Silence { get; set; } = TimeSpan.FromSeconds(15);

    public long Received => Interlocked.Read(ref received);

    /// <summary>The length that the server has announced; 0 until then.</summary>
    public long Expected { get; private set; }

    public CancellationToken Ended => end.Token;

    /// <summary>Completes when the answer's headers have arrived.</summary>
    /// <exception cref="HttpRequestException">The server doesn't answer, or refuses.</exception>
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

    /// <param name="take">Gets the buffer and the number of bytes in it, block after block.</param>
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

    /// <summary>Makes a lost connection a web error, since its exception is the same as that of a failing disk.</summary>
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
