namespace Game.App;

/// <summary>
/// Compares the installed content with its manifest before the game reads any of it. With a missing table the game would break rules
/// (stages without foes are won at once), and save the result.
/// </summary>
internal static class PackageCheck
{
    /// <summary>Only the length of these files is compared: they are too large to be read at every start, and no rule depends on them.</summary>
    private static readonly string[] MediaFolders = ["figures/", "sounds/", "ui/"];

    /// <returns>The path of a file that is missing or changed; null if there is none.</returns>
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
