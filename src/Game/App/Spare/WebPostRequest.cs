/*
 * Sends text as a form by POST and holds the answer's bytes until GetResponse decodes them as
 * UTF-8. The caller runs the enumerator from DownLoad first.
 */
using System.Collections;
using System.Text;

namespace Game.App;

/// <summary>Posts a form and keeps the answer.</summary>
public sealed class WebPostRequest(string url, string? post) : WebRequestBase(url)
{
    private byte[] response = [];

    public string? PostData => post;

    public override IEnumerator DownLoad()
    {
        // This method has no yield, so the exception comes at the call itself and not at the first
        // step of the enumerator.
        if (string.IsNullOrEmpty(post))
            throw new InvalidOperationException("WebPostRequest post content is null or empty : " + URL);

        // The text is sent as it stands, so it must already be form-encoded.
        return Perform("Failed to request web post", async transfer =>
            response = await ReadWhole(
                transfer, HttpMethod.Post, new StringContent(post, Encoding.UTF8, "application/x-www-form-urlencoded")));
    }

    /// <summary>Null without success.</summary>
    public string? GetResponse() => States == EWebRequestStates.Success ? Encoding.UTF8.GetString(response) : null;
}
