using System.Diagnostics;

namespace Game.App;

/// <summary>Writes a download into a file as it arrives, and reports the progress five times a second.</summary>
/// <param name="downloaded">Bytes that the file already has.</param>
public sealed class DownloadHandlerFileStream(
    Stream fs, int bufferSize = 4096, long downloaded = 0, Action<long, float>? onProgressCallback = null)
{
    private static readonly TimeSpan ReportEvery = TimeSpan.FromSeconds(0.2);

    private readonly Stopwatch sinceReport = Stopwatch.StartNew();
    private long _downloadedSize = downloaded;
    private long _deltaLength;

    public byte[] Buffer { get; } = new byte[bufferSize];

    public bool ReceiveData(byte[]? data, int dataLength)
    {
        if (data is null or [])
            return false;

        fs.Write(data, 0, dataLength);
        _downloadedSize += dataLength;
        _deltaLength += dataLength;
        if (sinceReport.Elapsed > ReportEvery)
            Report();
        return true;
    }

    public void CompleteContent() => Report();

    private void Report()
    {
        onProgressCallback?.Invoke(_downloadedSize, _deltaLength / 1024f / (float)Math.Max(sinceReport.Elapsed.TotalSeconds, 0.001));
        _deltaLength = 0;
        sinceReport.Restart();
    }
}
