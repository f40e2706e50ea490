namespace Engine.Assets;

/// <summary>The two places where the program keeps files. All paths have forward slashes.</summary>
public static class Folders
{
    static Folders() => Use(null, null);

    /// <summary>The player's own files: saved game, downloads. Read and written.</summary>
    public static string PersistentPath { get; private set; } = "";

    /// <summary>What ships with the program. Only read.</summary>
    public static string PackagedPath { get; private set; } = "";

    /// <summary>Sets the folders of this run, before anything is loaded. Null chooses the usual folder.</summary>
    public static void Use(string? persistent, string? packaged)
    {
        PersistentPath = Clean(persistent ?? Path.Join(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            System.Reflection.Assembly.GetEntryAssembly()?.GetName().Name ?? "Game"));
        PackagedPath = Clean(packaged ?? FindPackaged());
    }

    /// <summary>
    /// The path of a file below a folder, for names that come from outside. Null, with a warning, for a name that would lead out
    /// of the folder.
    /// </summary>
    public static string? Combine(string root, string name)
    {
        root = Clean(root);
        name = name.Replace('\\', '/');
        if (name.Length > 0 && !name.Contains('\0') && !name.Contains(':'))
        {
            var path = Clean(Path.Join(root, name));
            if (path.StartsWith(root.TrimEnd('/') + "/", StringComparison.Ordinal) && path.Length > root.Length + 1)
                return path;
        }

        Log.Warning($"'{name}' is no name for a file below '{root}'");
        return null;
    }

    /// <summary>The folder "content" beside the program or, in a development build, the folder "baked" of the repository.</summary>
    private static string FindPackaged()
    {
        var shipped = Path.Join(AppContext.BaseDirectory, "content");
        for (var folder = AppContext.BaseDirectory; folder != null && !Directory.Exists(shipped); folder = Path.GetDirectoryName(folder))
        {
            if (Directory.Exists(Path.Join(folder, "baked", "content")))
                return Path.Join(folder, "baked", "content");
        }

        return shipped;
    }

    private static string Clean(string path)
    {
        path = Path.GetFullPath(path).Replace('\\', '/');
        return path.Length > 1 ? path.TrimEnd('/') : path;
    }
}
