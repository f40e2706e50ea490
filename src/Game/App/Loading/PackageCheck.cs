namespace Game.App;

/// <summary>
/// Holds the installed content against its manifest before the game reads any of it. With a table missing the rules go wrong
/// (stages without foes win themselves), and that would be saved.
/// </summary>
internal static class PackageCheck
{
    /// <summary>Too large to be read at every start, and no rule depends on them: their length has to do.</summary>
    private static readonly string[] MediaFolders = ["figures/", "sounds/", "ui/"];

    /// <returns>The path of a file that is missing or changed; none when all is well.</returns>
    public static string? FindDamage(string folder)
    {
        var path = Path.Join(folder, PatchDefine.PatchManifestFileName);
        try
        {
            foreach (var element in PatchManifest.Of(folder).Tagged(EBundlePos.buildin))
            {
                path = Path.Join(folder, element.Name);
                var isMedia = Array.Exists(MediaFolders, media => element.Name.StartsWith(media, StringComparison.Ordinal));
                if (new FileInfo(path).Length != element.FileSize || !isMedia && HashUtility.FileMD5(path) != element.MD5)
                    return path;
            }

            return null;
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            return path;
        }
    }
}
