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

internal sealed class UIPackage
{
    private readonly Dictionary<string, PackageItem> items = [];
    private readonly Func<int, Texture?> sheet;
    private readonly Texture?[] sheets;
    private readonly PendingResult<Texture>?[] decoding;

    public UIPackage(LayoutFile layouts, Func<int, Texture?> sheet)
    {
        Layouts = layouts;
        this.sheet = sheet;
        var count = 0;
        foreach (var picture in layouts.Pictures)
        {
            count = Math.Max(count, picture.Sheet + 1);
            Add(picture.Name, picture.Id, new PackageItem(this, -1, picture));
        }

        sheets = new Texture?[count];
        decoding = new PendingResult<Texture>?[count];

        // An item overrides a picture of the same name, so it is added later.
        for (var i = 0; i < layouts.ItemCount; i++)
            Add(layouts.ItemName(i), layouts.ItemId(i), new PackageItem(this, i, null));
    }

    public LayoutFile Layouts { get; }

    public PackageItem? Find(string nameOrId) => items.GetValueOrDefault(nameOrId);

    public Texture? Sheet(int number) => sheets[number] ??= decoding[number]?.Result ?? sheet(number);

    /// <summary>
    /// Null until the atlas is decoded, which happens in the background: a large one takes several frames. Captures wait for it, so that
    /// their pictures don't depend on the machine.
    /// </summary>
    public Texture? SheetIfReady(int number)
    {
        if (sheets[number] != null || Time.FramesDriveTheClock)
            return Sheet(number);

        var pending = decoding[number] ??= Decode(number);
        UIPackages.MissedPicture |= !pending.IsDone;
        return pending.IsDone ? sheets[number] = pending.Result : null;
    }

    public IEnumerable<int> DrawnSheets => Enumerable.Range(0, sheets.Length).Where(number => sheets[number] != null);

    public PendingOperation? DecodeAhead(int number) =>
        (uint)number >= sheets.Length || sheets[number] != null ? null : decoding[number] ??= Decode(number);

    public void DecodeAhead()
    {
        for (var number = 0; number < sheets.Length; number++)
            DecodeAhead(number);
    }

    private PendingResult<Texture> Decode(int number) => MainThread.Await(PictureSource.Beside(() => sheet(number)));

    private void Add(string name, string id, PackageItem item)
    {
        items[name] = item;
        items.TryAdd(id, item);
    }
}

/// <summary>What an address refers to: an item to create or a picture to show.</summary>
internal sealed class PackageItem
{
    private readonly UIPackage package;
    private readonly int index;
    private readonly LayoutPicture? source;
    private ItemPlan? plan;
    private Picture? picture;
    private UIFont? font;
    private Vector2? designSize;
    private Func<UIComponent>? factory;
    private int factoryVersion = -1;

    public PackageItem(UIPackage package, int index, LayoutPicture? source)
    {
        this.package = package;
        this.index = index;
        this.source = source;
        var layouts = package.Layouts;
        Name = source?.Name ?? layouts.ItemName(index);
        Url = $"ui://{layouts.Id}{source?.Id ?? layouts.ItemId(index)}";
        UrlByName = $"ui://{layouts.Name}/{Name}";
    }

    public string Name { get; }

    public string PackageName => package.Layouts.Name;

    public string Url { get; }

    public string UrlByName { get; }

    public LayoutKind Kind => source != null ? LayoutKind.Image : package.Layouts.ItemKind(index);

    public Picture? Picture => source == null
        ? null
        : picture ??= new Picture(UrlByName, () => package.Sheet(source.Sheet), () => package.SheetIfReady(source.Sheet))
        {
            Region = new Rect(source.X, source.Y, source.Width, source.Height),
            Density = source.Density,
            Size = new Vector2(source.FullWidth, source.FullHeight),
            Offset = new Vector2(source.OffsetX, source.OffsetY),
            IsTiled = source.Tiled,
            Slice = source.SliceLeft + source.SliceTop + source.SliceRight + source.SliceBottom > 0
            ? new Rect(
                source.SliceLeft, source.SliceTop, source.FullWidth - source.SliceLeft - source.SliceRight,
                source.FullHeight - source.SliceTop - source.SliceBottom)
            : null,
        };

    /// <summary>The font, if the item is one. Letters that it lacks come from the default font.</summary>
    public UIFont? Font => Kind != LayoutKind.Font ? null : font ??= UIFonts.OfPictures(Plan.Item);

    public ItemPlan Plan => plan ??= new ItemPlan(package.Layouts.ReadItem(index));

    public Vector2 DesignSize
    {
        get
        {
            if (designSize != null)
                return designSize.Value;

            if (source != null)
                designSize = new Vector2(source.FullWidth, source.FullHeight);
            else if (package.Layouts.TrySize(index, out var width, out var height))
                designSize = new Vector2(width, height);
            else if (UIPackages.Create(this) is { } sample)
            {
                designSize = sample.DesignSize;
                sample.Dispose();
            }

            return designSize ?? Vector2.Zero;
        }
    }

    public UIObject? Create()
    {
        switch (Kind)
        {
            case LayoutKind.Image:
                return new Image { Source = UrlByName, Url = Url };
            case LayoutKind.Movie:
                return new MovieClip { Source = UrlByName, Url = Url };
            case LayoutKind.Font:
                return null;
        }

        if (factoryVersion != UIClasses.Version)
        {
            factoryVersion = UIClasses.Version;
            factory = UIClasses.Find(Url, UrlByName);
        }

        var made = factory?.Invoke() ?? ItemBuilder.PlainKind(Kind);
        made.Url = Url;
        made.Build(Plan);
        return made;
    }
}
