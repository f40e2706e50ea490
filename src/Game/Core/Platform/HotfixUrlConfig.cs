namespace Game.Core;

/// <summary>The address of content updates, which the server sends at the start.</summary>
public static class HotfixUrlConfig
{
    public static string CdnUrl { get; set; } = "";
}
