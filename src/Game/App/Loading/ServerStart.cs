namespace Game.App;

/// <summary>The result of starting, joining or reaching the server.</summary>
/// <param name="Trouble">A source sentence for the player; null without a problem.</param>
/// <param name="Place">The folder of the local server, or the address of another.</param>
public sealed record ServerStart(bool IsRunning, string? Trouble = null, string Place = "")
{
    public const string UnknownTrouble = "无法打开存档，请检查磁盘后重试。";
}
