namespace Game.App;

/// <summary>What has become of an attempt to start or join the local server.</summary>
/// <param name="Trouble">A source sentence for the player; none when all is well.</param>
/// <param name="Folder">Where the server keeps the saved games.</param>
public sealed record ServerStart(bool IsRunning, string? Trouble = null, string Folder = "")
{
    public const string UnknownTrouble = "无法打开存档，请检查磁盘后重试。";
}
