namespace Engine.Assets;

/// <summary>Puts a file in the place of one that is still open. Whoever has that one open keeps reading it.</summary>
public static class BusyFiles
{
    /// <summary>How to open a file that may be replaced. Only Windows asks for it.</summary>
    public const FileShare Replaceable = FileShare.Read | FileShare.Delete;

    /// <summary>Where the old file is for a moment on Windows. If the program dies then, nothing is at its path.</summary>
    public static string OldPath(string path) => path + ".old";

    public static void Replace(string path, string fresh)
    {
        if (!OperatingSystem.IsWindows() || !File.Exists(path))
        {
            File.Move(fresh, path, overwrite: true);
            return;
        }

        // Windows renames an open file, but does not replace one.
        File.Move(path, OldPath(path), overwrite: true);
        try
        {
            File.Move(fresh, path);
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            File.Move(OldPath(path), path);
            throw;
        }

        try
        {
            File.Delete(OldPath(path)); // takes effect when nobody has it open any more
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            // A virus scanner may hold it. The new file is in place, and the next replacement overwrites the old one.
        }
    }
}
