namespace Game.UI;

/// <summary>How high a row of a list was drawn, and where it lies.</summary>
public sealed record ItemInfo(string url, int height, int y)
{
    /// <summary>Asked anew each time, since an update may change the layout.</summary>
    public static ItemInfo GetItemInfoByUrl(string url) => new(url, (int)UIPackages.GetDesignSize(url).Y, 0);

    public ItemInfo copyAndSetY(int top) => this with { y = top };
}
