namespace Engine.Assets;

/// <summary>
/// Folders and files that no other user of the machine can read: the files of a saved game are enough to play in its name.
/// </summary>
public static class PrivateFiles
{
    private const UnixFileMode ReadWrite = UnixFileMode.UserRead | UnixFileMode.UserWrite;
    private const UnixFileMode Own = ReadWrite | UnixFileMode.UserExecute;

    /// <summary>Creates the folder if it is missing, and makes it private.</summary>
    public static string Folder(string path)
    {
        Close(Directory.CreateDirectory(path).FullName);
        return path;
    }

    /// <summary>Opens the file for reading and writing, unbuffered. No other program can open it meanwhile.</summary>
    public static FileStream Open(string path, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.ReadWrite, Share = FileShare.None };
        options.BufferSize = 0;
        if (OperatingSystem.IsWindows())
            options.Share = FileShare.Delete; // only allows to rename it, as everywhere else
        else
            options.UnixCreateMode = ReadWrite;
        var file = new FileStream(path, options);
        Close(path);
        return file;
    }

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        using var file = Open(path, FileMode.Create);
        file.Write(bytes);
    }

    /// <summary>
    /// Takes all rights from other users, if the file or folder exists. Does nothing on Windows, where a user's folders are private.
    /// </summary>
    public static void Close(string path)
    {
        if (OperatingSystem.IsWindows() || !Path.Exists(path))
            return;

        try
        {
            // The sticky bit marks a folder that belongs to everybody, such as /tmp.
            if (File.GetUnixFileMode(path) is var mode && (mode & ~Own) != 0 && !mode.HasFlag(UnixFileMode.StickyBit))
                File.SetUnixFileMode(path, mode & Own);
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.WarnOnce($"rights {path}", $"{path} can't be closed to other users: {trouble.Message}");
        }
    }
}
