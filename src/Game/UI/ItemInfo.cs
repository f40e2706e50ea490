using Engine.UI;

namespace Game.UI;

/// <summary>How high a row of a list was drawn, and where it lies.</summary>
public sealed record ItemInfo(string url, int height, int y)
{
    private static readonly Dictionary<string, ItemInfo> TemplateItemInfos = [];

    public static ItemInfo GetItemInfoByUrl(string url)
    {
        if (TemplateItemInfos.TryGetValue(url, out var info))
            return info;

        info = new ItemInfo(url, (int)UIPackages.GetDesignSize(url).Y, 0);
        if (info.height > 0) // its package may be loaded later
            TemplateItemInfos[url] = info;
        return info;
    }

    public ItemInfo copyAndSetY(int top) => this with { y = top };
}
