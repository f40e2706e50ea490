using System.Numerics;
using Engine.Assets;
using Engine.Drawing;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>
/// The loaded packages. An address is "ui://Package/Item", or "ui://" with the ids of package (8 characters) and item.
/// </summary>
public static class UIPackages
{
    private const string Scheme = "ui://";
    private const int IdLength = 8;

    private static readonly Dictionary<string, UIPackage> Loaded = [];
    private static readonly Dictionary<string, PackageItem?> Found = [];
    private static int depth;

    public static IEnumerable<string> Names => Loaded.Keys;

    /// <summary>
    /// Whether something was drawn without its picture because the atlas is still being decoded. The window then keeps the previous frame.
    /// </summary>
    public static bool MissedPicture { get; internal set; }

    /// <summary>
    /// Adds the package of a container and returns its name. Its pictures are decoded when they are first drawn.
    /// </summary>
    public static string? Add(AssetFile container)
    {
        if (container.LoadAll<LayoutFile>() is not [{ } layouts, ..])
        {
            Log.WarnOnce($"package {container.Path}", $"{container.Path} holds no package of screens");
            return null;
        }

        Add(layouts, number => container.Load<Texture>($"sheet{number}"));
        return layouts.Name;
    }

    /// <param name="sheet">Decodes one of its atlases.</param>
    public static void Add(LayoutFile layouts, Func<int, Texture?> sheet)
    {
        Loaded[layouts.Name] = new UIPackage(layouts, sheet);
        Found.Clear();
    }

    /// <summary>Unloads a package. Objects that were created from it stay and keep their pictures.</summary>
    public static void Remove(string name)
    {
        if (Loaded.Remove(name))
            Found.Clear();
    }

    public static bool IsLoaded(string name) => Loaded.ContainsKey(name);

    /// <summary>The atlases that have been used for drawing.</summary>
    public static IEnumerable<(string Package, int Sheet)> DrawnSheets =>
        Loaded.SelectMany(static pair => pair.Value.DrawnSheets.Select(sheet => (pair.Key, sheet)));

    /// <summary>Decodes an atlas of a loaded package in the background, so that the first frame that needs it is shown at once.</summary>
    public static PendingOperation? DecodeAhead(string name, int sheet) => Loaded.GetValueOrDefault(name)?.DecodeAhead(sheet);

    /// <summary>The same for all atlases of a package.</summary>
    public static void DecodeAhead(string name) => Loaded.GetValueOrDefault(name)?.DecodeAhead();

    public static bool HasItem(string package, string item) => Loaded.TryGetValue(package, out var found) && found.Find(item) != null;

    /// <summary>Creates an object from an item. Null if its package is not loaded or has no such item.</summary>
    public static UIObject? Create(string url)
    {
        if (Find(url) is { } item)
            return Create(item);

        Log.WarnOnce($"item {url}", $"there is no '{url}', or its package is not loaded");
        return null;
    }

    public static UIObject? Create(string package, string item)
    {
        if (Loaded.TryGetValue(package, out var found) && found.Find(item) is { } made)
            return Create(made);

        Log.WarnOnce($"item {package}/{item}", $"there is no item '{item}' in '{package}', or the package is not loaded");
        return null;
    }

    /// <summary>The size of an item's layout. The item is only created if the layout doesn't state it.</summary>
    public static Vector2 GetDesignSize(string url) => Find(url)?.DesignSize ?? Vector2.Zero;

    public static Picture? GetPicture(string url) => Find(url)?.Picture;

    /// <summary>The name of the package that contains the address; null unless it is loaded.</summary>
    public static string? PackageOf(string url) => Find(url)?.PackageName;

    /// <summary>The address in the form of ids, under which classes are registered. Returned unchanged if the package is not loaded.</summary>
    public static string Normalize(string url) => Find(url)?.Url ?? url;

    internal static PackageItem? Find(string url)
    {
        if (Found.TryGetValue(url, out var item))
            return item;

        if (url.StartsWith(Scheme, StringComparison.Ordinal))
        {
            var rest = url[Scheme.Length..];
            if (rest.IndexOf('/') is > 0 and var slash)
                item = Loaded.GetValueOrDefault(rest[..slash])?.Find(rest[(slash + 1)..]);
            else if (rest.Length > IdLength)
                item = ById(rest[..IdLength])?.Find(rest[IdLength..]);
        }

        Found[url] = item;
        return item;
    }

    internal static UIObject? Create(PackageItem item)
    {
        // An item that contains itself would never end.
        if (depth > 40)
        {
            Log.Error($"'{item.UrlByName}' contains itself");
            return null;
        }

        depth++;
        try
        {
            return item.Create();
        }
        finally
        {
            depth--;
        }
    }

    internal static void Reset()
    {
        Loaded.Clear();
        Found.Clear();
    }

    private static UIPackage? ById(string id)
    {
        foreach (var package in Loaded.Values)
        {
            if (package.Layouts.Id == id)
                return package;
        }

        return null;
    }
}
