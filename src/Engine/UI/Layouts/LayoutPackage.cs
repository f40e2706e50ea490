using System.Text;

namespace Engine.UI.Layouts;

/// <summary>A folder of layouts with its pictures: what the program loads as one.</summary>
public sealed class LayoutPackage
{
    public string Name = "";

    /// <summary>Eight letters and digits, the first part of the short addresses.</summary>
    public string Id = "";

    public List<LayoutItem> Items = new();
    public List<LayoutPicture> Pictures = new();

    /// <summary>
    /// The id of a package or item that was given none. It follows from the name, so that addresses stay the same from build to build.
    /// </summary>
    public static string IdFor(string name)
    {
        const int length = 8;
        var hash = 14695981039346656037UL;
        foreach (var part in Encoding.UTF8.GetBytes(name))
            hash = (hash ^ part) * 1099511628211UL;

        var id = new char[length];
        for (var i = 0; i < length; i++, hash /= 36)
            id[i] = "abcdefghijklmnopqrstuvwxyz0123456789"[(int)(hash % 36)];
        return new string(id);
    }
}

/// <summary>
/// Where a picture lies in the sheets of its package. Clear edges are cut away before it is put there, so the region may be
/// smaller than the picture.
/// </summary>
public sealed class LayoutPicture
{
    public string Name = "";
    public string Id = "";

    /// <summary>Number of the sheet, and the place on it in its pixels.</summary>
    public int Sheet;
    public float X, Y, Width, Height;

    /// <summary>Pixels of the sheet for one unit of the screen: 1, or less for pictures that are kept small.</summary>
    public float Density = 1;

    /// <summary>Size of the whole picture in units, and where the region begins in it.</summary>
    public float FullWidth, FullHeight, OffsetX, OffsetY;

    /// <summary>
    /// Distances from the edges of the whole picture, in units, to the part that stretches. All 0: it stretches as a whole.
    /// </summary>
    public float SliceLeft, SliceTop, SliceRight, SliceBottom;

    public bool Tiled;
}
