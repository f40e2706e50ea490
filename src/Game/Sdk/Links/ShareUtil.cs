namespace Game.Sdk;

/// <summary>Sharing on a desktop: texts are copied to the clipboard, pictures get a file each. Callbacks come a frame later.</summary>
public static class ShareUtil
{
    private static readonly Lock Writing = new();

    /// <summary>Where the user keeps his pictures; without it they lie in the profile.</summary>
    public static string? PictureFolder { get; set; }

    /// <param name="title">Ignored: the clipboard has no place for it.</param>
    public static void ShareText(string? title, string message, string url, Action<bool>? callback) =>
        Finish($"{message}\n{url}", LocalizedUtils.StringForKey("邀请已复制，贴给朋友就行"), callback);

    /// <param name="texture">Is disposed afterwards. Packing it takes most of a second, so the game goes on meanwhile.</param>
    public static void ShareImage(Texture texture, Action<bool>? callback) =>
        MainThread.InBackground(() => Failures.Has("share") ? null : Save(texture)).WhenDone(path =>
        {
            texture.Dispose();
            Finish(path, LocalizedUtils.Format("图片已保存，路径已复制：{0}", Markup.Escape(path ?? "")), callback);
        });

    private static string? Save(Texture picture)
    {
        try
        {
            var file = picture.ToPng();
            lock (Writing)
            {
                var folder = PrivateFiles.Folder(Path.Join(PictureFolder ?? Folders.PersistentPath, CommonConfig.AppName));
                var path = Enumerable.Range(1, int.MaxValue).Select(number => Path.Join(folder, $"{number}.png")).First(static path => !File.Exists(path));
                PrivateFiles.Write(path, file);
                return path;
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"保存分享图片失败 error {error.Message}");
            return null;
        }
    }

    private static void Finish(string? copy, string notice, Action<bool>? callback)
    {
        var isShared = copy != null && !Failures.Has("share");
        if (isShared)
            Device.Clipboard = copy!;
        Toast.ShowText(isShared ? notice : LocalizedUtils.StringForKey("没能分享，请稍后再试"));
        MainThread.Post(() => callback?.Invoke(isShared));
    }
}

/// <summary>Makes a picture of a component and shares it.</summary>
public static class ShareScreenshotsTextHelper
{
    /// <summary>The callback comes a frame later and owns the texture. It never comes if the component is disposed before.</summary>
    public static void Screenshots(UIComponent component, Action<Texture>? callback)
    {
        if (callback != null)
            UISnapshot.Take(component, picture => callback(picture.Texture!));
    }

    public static void Share(UIComponent component, Action<bool>? callback = null) =>
        Screenshots(component, picture => ShareUtil.ShareImage(picture, callback));
}
