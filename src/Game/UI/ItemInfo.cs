namespace Game.UI;

/// <summary>Height and position of a row of a list.</summary>
public sealed record ItemInfo(string url, int height, int y)
{
    /// <summary>Read from the layout each time, since an update may change it.</summary>
    public static ItemInfo GetItemInfoByUrl(string url) => new(url, (int)UIPackages.GetDesignSize(url).Y, 0);

    public ItemInfo copyAndSetY(int top) => this with { y = top };
}
