namespace Engine.Assets;

/// <summary>Single files that ship with the program, and the templates, by their path below the packaged folder.</summary>
public static class PackagedAssets
{
    public static bool Exists(string path) => Folders.Combine(Folders.PackagedPath, path) is { } file && File.Exists(file);

    /// <summary>Null, with one warning, if the file is missing or broken.</summary>
    public static T? Load<T>(string path) where T : class
    {
        if (typeof(T) == typeof(Template))
        {
            if (Template.Find(path) is T template)
                return template;

            Log.WarnOnce($"asset {path}", $"there is no template '{path}'");
            return null;
        }

        if (Folders.Combine(Folders.PackagedPath, path) is not { } file)
            return null;

        if (!File.Exists(file))
        {
            Log.WarnOnce($"asset {path}", $"there is no packaged file '{path}'");
            return null;
        }

        try
        {
            return AssetTypes.Load<T>(new AssetEntry(path, AssetTypes.KindOf<T>(), File.ReadAllBytes(file)), file);
        }
        catch (IOException exception)
        {
            Log.WarnOnce($"asset {path}", exception.Message);
            return null;
        }
    }

    public static PendingResult<T> LoadAsync<T>(string path) where T : class => MainThread.InBackground(() => Load<T>(path));
}
