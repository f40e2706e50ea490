namespace Game.Core;

/// <summary>Where new game files come from; the server tells it at the start.</summary>
public static class HotfixUrlConfig
{
    public static string CdnUrl { get; set; } = "";
}
