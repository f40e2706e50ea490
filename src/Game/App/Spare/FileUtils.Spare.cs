/*
 * Builds file names and paths and sets the two root folders. For the prefix "hero" the skeleton's
 * files are "hero.skel.bytes", "hero.atlas.txt" and "hero_Material.mat".
 */
namespace Game.App;

partial class FileUtils
{
    public static string skeletonFileName(string prefix) => prefix + ".skel.bytes";

    public static string skeletonAtlasName(string prefix) => prefix + ".atlas.txt";

    public static string skeletonMatName(string prefix) => prefix + "_Material.mat";

    /// <summary>Creates the folder if it is missing. Null for a name that leads out of it.</summary>
    public static string? GetPath(string folder, string fileName)
    {
        try
        {
            Directory.CreateDirectory(folder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Failing to create the folder does not stop the caller: the path is still built
            // below, and an error shows up only when the file is used.
            Log.WarnOnce($"folder {folder}", $"{folder} can't be made: {error.Message}");
        }

        return Folders.Combine(folder, fileName);
    }

    public void SetReadWritePath(string path) => _persistentDataPath = path;

    public void SetReadOnlyPath(string path) => _streamingAssetPath = path;
}
