using System.Collections;
using System.Text;

namespace Game.App;

/// <summary>Loads something small into memory: from the web or, by its plain path, from the package.</summary>
public sealed class WebDataRequest(string url) : WebRequestBase(url)
{
    private byte[]? data;

    public override IEnumerator DownLoad() => Perform("Failed to download web data", async transfer =>
        data = await (URL.StartsWith(Folders.PackagedPath + "/", StringComparison.Ordinal)
            ? File.ReadAllBytesAsync(URL, transfer.Ended)
            : ReadWhole(transfer, HttpMethod.Get)));

    /// <summary>Null without success.</summary>
    public byte[]? GetData() => States == EWebRequestStates.Success ? data : null;

    public string? GetText() => GetData() is { } bytes ? Encoding.UTF8.GetString(bytes) : null;
}
