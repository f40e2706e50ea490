using System.Collections;
using System.Net;
using System.Net.Http.Headers;

namespace Game.App;

/// <summary>
/// Downloads a file to the disk, and continues an earlier, interrupted download. The caller checks the result.
/// </summary>
/// <param name="onProgressCallback">Called on the game's thread with the bytes of the file and the kilobytes per second.</param>
public sealed class WebFileRequest(string url, string savePath, Action<long, float>? onProgressCallback) : WebRequestBase(url)
{
    private const int BufferSize = 40960;

    private Action<long, float>? onProgress = onProgressCallback;

    public string SavePath => savePath;

    /// <summary>Whether the disk failed, not the server.</summary>
    public bool CouldNotWrite => Trouble is IOException or UnauthorizedAccessException;

    public override IEnumerator DownLoad() => Perform("Failed to download web file", Fetch);

    public override void Dispose()
    {
        onProgress = null;
        base.Dispose();
    }

    private async Task Fetch(WebTransfer transfer)
    {
        using var head = await transfer.Send(HttpMethod.Head, URL);
        var contentLength = head.Content.Headers.ContentLength ?? throw new HttpRequestException("no Content-Length");
        await using var file = new FileStream(SavePath, FileMode.OpenOrCreate, FileAccess.Write, FileShare.Read, bufferSize: 0);
        var downloaded = file.Length;
        if (downloaded >= contentLength)
        {
            Log.Info($"{SavePath} download finished {downloaded}/{contentLength}");
            return;
        }

        if (downloaded > 0)
            Log.Info($"resume download {URL[URL.LastIndexOf('/')..]} from: {downloaded / 1024}KB");
        using var answer = await transfer.Send(
            HttpMethod.Get, URL, message => message.Headers.Range = downloaded > 0 ? new RangeHeaderValue(downloaded, null) : null);

        // A server that doesn't support ranges sends the whole file.
        file.Position = answer.StatusCode == HttpStatusCode.PartialContent ? downloaded : 0;
        var handler = new DownloadHandlerFileStream(
            file, BufferSize, file.Position, (bytes, speed) => MainThread.Post(() => onProgress?.Invoke(bytes, speed)));
        await transfer.Receive(answer, handler.Buffer, (block, length) => handler.ReceiveData(block, length));
        handler.CompleteContent();
    }
}
