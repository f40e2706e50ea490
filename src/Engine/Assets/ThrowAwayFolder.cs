namespace Engine.Assets;

/// <summary>A temporary folder for the profiles and the server of a run, deleted at the end.</summary>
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
            // Some systems refuse to delete an open file. It stays in the system's temporary folder.
        }
    }
}
