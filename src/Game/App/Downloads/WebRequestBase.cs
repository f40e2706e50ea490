using System.Collections;

namespace Game.App;

public enum EWebRequestStates { None, Loading, Success, Fail }

/// <summary>A web request other than a call of the game's server. It can be run once; disposing it cancels it.</summary>
public abstract partial class WebRequestBase(string url) : IDisposable
{
    public string URL => url;

    /// <summary>Seconds for the whole request.</summary>
    public int Timeout { get; set; } = 1800;

    public EWebRequestStates States { get; private set; }

    /// <summary>The reason of a failure.</summary>
    public string? Error => Trouble?.Message;

    public ulong DownloadedBytes => (ulong)(CacheRequest?.Received ?? 0);

    protected WebTransfer? CacheRequest { get; private set; }

    protected Exception? Trouble { get; private set; }

    public bool IsDone() => States is EWebRequestStates.Success or EWebRequestStates.Fail;

    /// <summary>A routine that ends with the request.</summary>
    public abstract IEnumerator DownLoad();

    public virtual void Dispose()
    {
        CacheRequest?.Dispose();
        CacheRequest = null;
    }

    /// <param name="failure">The beginning of the log line about a failure.</param>
    /// <param name="work">Runs on another thread.</param>
    protected IEnumerator Perform(string failure, Func<WebTransfer, Task> work)
    {
        if (States != EWebRequestStates.None)
            throw new InvalidOperationException($"{GetType().Name} is downloading yet : {URL}");

        States = EWebRequestStates.Loading;
        var transfer = CacheRequest = new WebTransfer(Timeout);
        var pending = MainThread.Await(Task.Run(() => work(transfer)).ContinueWith(ended =>
            ended.IsCanceled ? new TimeoutException("Request timeout") : ended.Exception?.InnerException));
        yield return pending;
        Trouble = pending.Result;
        States = Trouble == null ? EWebRequestStates.Success : EWebRequestStates.Fail;
        if (Trouble != null)
            Log.Warning($"{failure} : {URL} Error : {Error}");
    }

    protected async Task<byte[]> ReadWhole(WebTransfer transfer, HttpMethod method, HttpContent? content = null)
    {
        using var answer = await transfer.Send(method, URL, message => message.Content = content);
        var body = new MemoryStream();
        await transfer.Receive(answer, new byte[16384], (block, length) => body.Write(block, 0, length));
        return body.ToArray();
    }
}
