using System.Numerics;
using Engine.UI.Layouts;

namespace Engine.UI;

/// <summary>Shows a picture that is chosen at run time.</summary>
public class Loader : PictureObject
{
    private string url = "";
    private Picture? picture;
    private UIObject? item;
    private bool isExternal;
    private bool autoSize;

    public Loader() => SetInitialSize(100, 100);

    /// <summary>
    /// The picture's address. One of a package is shown at once, null shows nothing, and anything else is passed to
    /// <see cref="LoadExternal"/>. Setting the same address again does nothing.
    /// </summary>
    public new string Url
    {
        get => url;
        set
        {
            if (Set(ref url, value ?? "", LayoutProperty.Source))
                Load();
        }
    }

    public override string Icon
    {
        get => Url;
        set => Url = value;
    }

    /// <summary>Takes the size of the picture instead of fitting the picture into its own.</summary>
    public bool AutoSize
    {
        get => autoSize;
        set
        {
            if (autoSize == value)
                return;

            autoSize = value;
            TakePictureSize();
        }
    }

    public Fit Fit { get; set; } = Fit.Contain;

    public Align Align { get; set; } = Align.Center;

    public Align VerticalAlign { get; set; } = Align.Middle;

    /// <summary>The picture itself, for pictures without an address.</summary>
    public Picture? Picture
    {
        get => picture;
        set
        {
            if (IsDisposed)
                return;

            Free();
            url = "";
            Show(value, external: false);
        }
    }

    /// <summary>Loads a picture from outside the packages and passes it to <see cref="LoadSucceeded"/>, now or later.</summary>
    protected virtual void LoadExternal() => LoadFailed();

    /// <summary>Called when a picture from <see cref="LoadExternal"/> is no longer shown here.</summary>
    protected virtual void FreeExternal(Picture shown)
    {
    }

    protected void LoadSucceeded(Picture found)
    {
        if (!IsDisposed)
            Show(found, external: true);
    }

    protected void LoadFailed()
    {
        Log.WarnOnce($"picture {url}", $"there is no picture '{url}'");
        TakePictureSize();
    }

    internal override void SetOnRoot(bool now)
    {
        base.SetOnRoot(now);
        item?.SetOnRoot(OnRoot); // what moves in it moves only where it can be seen
    }

    internal override bool TrySet(LayoutProperty property, in LayoutValue value)
    {
        switch (property)
        {
            case LayoutProperty.Source: Url = value.Text ?? ""; break;
            case LayoutProperty.Fit: Fit = (Fit)(int)value.X; break;
            case LayoutProperty.Align: Align = (Align)(int)value.X; break;
            case LayoutProperty.VerticalAlign: VerticalAlign = (Align)(int)value.X; break;
            case LayoutProperty.AutoSize: AutoSize = value.IsTrue; break;
            default: return base.TrySet(property, value);
        }

        return true;
    }

    internal override LayoutValue Get(LayoutProperty property) =>
        property == LayoutProperty.Source ? new LayoutValue(url) : base.Get(property);

    internal override void Draw(UICanvas canvas)
    {
        if (item != null)
        {
            var area = Fitted(item.Size);
            item.SetInitialPosition(area.X, area.Y);
            item.Scale = area.Size / Vector2.Max(item.Size, Vector2.One);
            var outer = Fit == Fit.Cover ? canvas.BeginClip(new Rect(0, 0, Width, Height)) : default;
            canvas.DrawChild(item, Vector2.Zero);
            if (Fit == Fit.Cover)
                canvas.EndClip(outer);
        }
        else if (picture != null)
        {
            DrawPicture(canvas, picture, Fitted(picture.Size), Fit == Fit.Cover ? new Rect(0, 0, Width, Height) : null);
        }
        else if (url.Length > 0)
        {
            canvas.DrawMissing(this, url);
        }
    }

    private protected override void DisposeContent()
    {
        Free();
        base.DisposeContent();
    }

    private void Load()
    {
        Free();
        if (url.Length == 0)
        {
            TakePictureSize();
            return;
        }

        if (!url.StartsWith("ui://", StringComparison.Ordinal))
        {
            LoadExternal();
            return;
        }

        var found = UIPackages.Find(url);
        if (found == null)
            LoadFailed();
        else if (found.Picture != null)
            Show(found.Picture, external: false);
        else
            ShowItem(found);
    }

    /// <summary>Shows a whole item, or an animated picture, instead of a plain one.</summary>
    private void ShowItem(PackageItem found)
    {
        item = UIPackages.Create(found);
        item?.SetOnRoot(OnRoot);
        TakePictureSize();
    }

    private void Show(Picture? shown, bool external)
    {
        picture = shown;
        isExternal = external;
        TakePictureSize();
    }

    private void TakePictureSize()
    {
        if (autoSize)
            Size = item?.Size ?? picture?.Size ?? (url.Length > 0 ? new Vector2(100) : Vector2.Zero);
    }

    private void Free()
    {
        if (picture != null && isExternal)
            FreeExternal(picture);
        picture = null;
        isExternal = false;
        item?.Dispose();
        item = null;
    }

    private Rect Fitted(Vector2 size)
    {
        if (size.X <= 0 || size.Y <= 0 || autoSize)
            return new Rect(0, 0, Width, Height);

        var (across, along) = (Width / size.X, Height / size.Y);
        var scale = Fit switch
        {
            Fit.None => Vector2.One,
            Fit.Contain => new Vector2(Math.Min(across, along)),
            Fit.Cover => new Vector2(Math.Max(across, along)),
            Fit.MatchWidth => new Vector2(across),
            Fit.MatchHeight => new Vector2(along),
            _ => new Vector2(across, along),
        };
        size *= scale;
        return new Rect(
            Texts.TextPainter.Shift(Align, Width - size.X), Texts.TextPainter.Shift(VerticalAlign, Height - size.Y), size.X, size.Y);
    }
}
