using System.Collections;

namespace Game.App;

/// <summary>Pictures from the web. Players' portraits are downloaded once and kept on the device.</summary>
public sealed partial class FileUtils
{
    private const string FileScheme = "file://";

    /// <summary>Time limit in seconds.</summary>
    private const int WebPatience = 30;

    /// <summary>Calls back exactly once, with the address and the picture or null.</summary>
    public void LoadWebImageFromUrl(string url, Action<string, Texture?> callback) =>
        CoroutineUtils.Instance.StartRoutine(LoadWebImage(url, callback));

    /// <param name="url">On the web, or "file://" and a path.</param>
    public IEnumerator LoadWebImageAsync(string key, string url, Action<string, Texture?> callback)
    {
        var file = url.StartsWith(FileScheme, StringComparison.Ordinal)
            ? MainThread.InBackground(() => Read(url[FileScheme.Length..]))
            : Fetch(url);
        yield return file;
        yield return WaitFor(
            file.Result is { } bytes ? MainThread.InBackground(() => Texture.Decode(bytes, key)) : null, texture => callback(key, texture));
    }

    /// <summary>The file is written completely or not at all.</summary>
    /// <param name="fileName">A path below the folder for downloads.</param>
    public IEnumerator DownloadWebFileAsync(string url, string fileName, Action<bool> callback)
    {
        var path = GetPath(_persistentDataPath, fileName);
        var file = path == null ? null : Fetch(url);
        return WaitFor(file, bytes => callback(bytes != null && Keep(bytes, path!)));
    }

    private IEnumerator LoadWebImage(string url, Action<string, Texture?> callback)
    {
        // Addresses come from other players, so they must not name a file of this machine.
        if (url.Split('?') is not [var place, var query, ..] || url.StartsWith(FileScheme, StringComparison.Ordinal))
            callback(url, null);
        else if (!place.Contains(Settings.Text("portraitHost"), StringComparison.Ordinal))
            yield return LoadWebImageAsync(url, url, callback);
        else if (PortraitId(query) is { } id)
            yield return LoadPortrait(url, $"HeadImage/{id}.png", callback);
        else
            callback(url, null);
    }

    private IEnumerator LoadPortrait(string url, string fileName, Action<string, Texture?> callback)
    {
        if (GetPersistentPath(fileName) == null)
            yield return DownloadWebFileAsync(url, fileName, static _ => { });
        if (GetPersistentPath(fileName) is not { } path)
        {
            callback(url, null);
            yield break;
        }

        yield return LoadWebImageAsync(url, FileScheme + path, (key, texture) =>
        {
            if (texture == null)
                OnDisk(path, () => File.Delete(path)); // not a picture, perhaps an error page: the next request shall load it again
            callback(key, texture);
        });
    }

    /// <summary>Null unless the query is valid and its id can be used as a file name.</summary>
    private static string? PortraitId(string query)
    {
        var values = new Dictionary<string, string>();
        foreach (var pair in query.Split('&'))
        {
            if (pair.Split('=') is not [var key, var value, ..] || !values.TryAdd(key, Uri.UnescapeDataString(value)))
                return null;
        }

        return values.GetValueOrDefault("asid") is { Length: > 0 and <= 100 } id
            && id.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter is '-' or '_') ? id : null;
    }

    private static PendingResult<byte[]> Fetch(string url)
    {
        var file = new PendingResult<byte[]>();
        WebRequest.Get(url, WebPatience, answer => file.Finish(answer is { StatusCode: >= 200 and < 300 } ? answer.Body : null));
        return file;
    }

    private static byte[]? Read(string path)
    {
        byte[]? bytes = null;
        OnDisk(path, () => bytes = File.ReadAllBytes(path));
        return bytes;
    }

    private static bool Keep(byte[] bytes, string path) => OnDisk(path, () =>
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path + ".download", bytes);
        File.Move(path + ".download", path, overwrite: true);
    });

    private static bool OnDisk(string path, Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path}: {error.Message}");
            return false;
        }
    }
}
