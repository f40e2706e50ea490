/*
 * Stands for one entry of a package and creates UI objects from it. With a source it is a picture
 * and takes name, address and size from there; otherwise it asks the package's layouts by index.
 * Plan, picture, font, size and factory are fetched on first use and kept, so that objects made
 * from one item share them.
 */
using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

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

    /// <summary>
    /// The sheet is passed as two functions, so making the picture doesn't yet ask for it. Slice
    /// turns the four borders into the inner rectangle: a full width of 100 with 10 left and 20
    /// right gives X 10 and width 70. Without borders it is null.
    /// </summary>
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

    /// <summary>
    /// Tries the cheapest way first; only when the layouts hold no size is a sample built, measured
    /// and disposed. If that yields nothing either, zero is returned but not kept, so the next call
    /// tries again.
    /// </summary>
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

        // The class is looked up again only when the version has changed. A null result is kept
        // too, so items without a class of their own don't repeat the search.
        if (factoryVersion != UIClasses.Version)
        {
            factoryVersion = UIClasses.Version;
            factory = UIClasses.Find(Url, UrlByName);
        }

        var made = factory?.Invoke() ?? ItemBuilder.PlainKind(Kind);
        // ObjectPool files returned objects under this address and disposes those that have none.
        made.Url = Url;
        made.Build(Plan);
        return made;
    }
}
