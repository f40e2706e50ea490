namespace Desktop;

/// <summary>Holds the profiles and the server of a run that shall leave nothing behind.</summary>
internal sealed class ThrowAwayFolder : IDisposable
{
    private readonly DirectoryInfo root = Directory.CreateTempSubdirectory("play-");

    public string Folder(string name) => root.CreateSubdirectory(name).FullName;

    public void Dispose()
    {
        try
        {
            root.Delete(recursive: true);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            // Some systems keep an open file; it lies among their temporary files.
        }
    }
}
