using System.Text;

namespace Game.Net;

/// <summary>Loads a text from the web.</summary>
public static class WWWGetJsonTextHelper
{
    /// <param name="callback">Gets null if the text could not be loaded.</param>
    public static void LoadJsonText(string url, Action<string?>? callback) => WebRequest.Get(url, HttpConfig.timeOut, answer =>
    {
        if (answer is not { StatusCode: 200 })
            Log.Info($"nothing came from {url}");
        callback?.Invoke(answer is { StatusCode: 200 } ? Encoding.UTF8.GetString(answer.Body) : null);
    });
}

/// <summary>Loads a picture from the web.</summary>
public static class WWWLoadTextureHelper
{
    public static void LoadTexture(string url, Action<Texture?>? callback) => WebRequest.Get(url, HttpConfig.timeOut, answer =>
        callback?.Invoke(answer is { StatusCode: 200 } ? Texture.Decode(answer.Body, url) : null));
}
