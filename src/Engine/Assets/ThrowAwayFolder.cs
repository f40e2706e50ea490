namespace Engine.Assets;

/// <summary>Holds the profiles and the server of a run that shall leave nothing behind.</summary>
public sealed class ThrowAwayFolder : IDisposable
{
    private readonly DirectoryInfo root = Directory.CreateTempSubdirectory("throw-away-");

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
