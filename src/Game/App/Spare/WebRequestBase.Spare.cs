namespace Game.App;

partial class WebRequestBase
{
    /// <summary>0 to 100.</summary>
    public float DownloadProgress => CacheRequest is { Expected: > 0 } transfer ? 100f * transfer.Received / transfer.Expected : 0;
}
