namespace Game.Core;

/// <summary>
/// The default folder of a user's saved games: one with the game's name in the folder for application data.
/// </summary>
/// <param name="home">The folder for the data of all applications.</param>
public sealed class UsualFolders(string home)
{
    public static UsualFolders OfUser => new(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify));

    public string Profile() => TakeOver("player", formerly: "Desktop", knownBy: "player.store");

    public string Server() => TakeOver("server", formerly: "game/server", knownBy: "games.db");

    /// <summary>Moves the folder of earlier versions to its present place. If that fails, the old one stays in use.</summary>
    private string TakeOver(string name, string formerly, string knownBy)
    {
        var (own, old) = (Path.Join(home, CommonConfig.AppName), Path.Join(home, formerly));
        var folder = Path.Join(own, name);
        var hasOld = !Directory.Exists(folder) && File.Exists(Path.Join(old, knownBy));
        try
        {
            PrivateFiles.Folder(own);
            if (hasOld)
                Directory.Move(old, folder);
            return folder;
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{folder} can't be prepared: {trouble.Message}");
            return Directory.Exists(old) && hasOld ? old : folder;
        }
    }
}
