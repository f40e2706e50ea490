namespace Game.App;

/// <summary>The reasons for which an update can fail.</summary>
public enum HotfixTrouble { Network, Damaged, Disk }

public static class HotfixTroubles
{
    /// <summary>The source sentence for the player; null for the network, for which each screen has its own.</summary>
    public static string? Sentence(this HotfixTrouble trouble) => trouble switch
    {
        HotfixTrouble.Damaged => "更新文件有误，请稍后重试。",
        HotfixTrouble.Disk => "无法保存更新，请检查磁盘空间后重试。",
        _ => null,
    };
}
