namespace Game.UI;

/// <summary>
/// A picture on the battlefield, 100 pixels to a unit, with its anchor in the middle. With a mask it can be partly shown, as
/// the warnings before an attack are.
/// </summary>
public partial class CCSprite : CCPicture
{
    private const string Address = "ui://";
    private static readonly Vector2 Middle = new(0.5f);

    private HeldTexture held;
    private CCSpriteMaskDirection _maskDirection;
    private float _maskProgress;

    public SpriteRenderer spriteRenderer { get; private set; } = null!;

    public SpriteMask? mask { get; private set; }

    /// <summary>Size of the picture in units. <see cref="CCNode.size"/> may differ if it is stretched.</summary>
    public Vector2 originSize { get; private set; }

    public float pixelsPerUnit { get; } = BattleUtilsConvert.pixelsPerUnit;

    /// <summary>The texture with the picture, often an atlas.</summary>
    public Texture? texture { get; private set; }

    /// <summary>The picture's part of the texture, without the transparent edges that were cut away.</summary>
    public Rect textureRect { get; private set; }

    /// <summary>Size of the whole picture in pixels, transparent edges included.</summary>
    public Vector2 textureOriginSize { get; private set; }

    /// <summary>Position of <see cref="textureRect"/> within the whole picture.</summary>
    public Vector2 textureOffset { get; private set; }

    /// <summary>The anchor as fractions of <see cref="textureRect"/>.</summary>
    public Vector2 pivot { get; private set; }

    public MaskInteraction maskInteraction
    {
        get => spriteRenderer.MaskInteraction;
        set
        {
            spriteRenderer.MaskInteraction = value;
            reloadMask();
        }
    }

    public CCSpriteMaskDirection maskDirection
    {
        get => _maskDirection;
        set
        {
            _maskDirection = value;
            reloadMask();
        }
    }

    /// <summary>0 to 1.</summary>
    public float maskProgress
    {
        get => _maskProgress;
        set
        {
            _maskProgress = value;
            reloadMask();
        }
    }

    public static CCSprite sprite(string? frameName, string? bundleName = null) => sprite<CCSprite>(frameName, bundleName);

    /// <param name="name">The recycler's bin for that kind.</param>
    public static T sprite<T>(string? frameName, string? bundleName, string name = "Sprite") where T : CCSprite, new() =>
        SpawnPicture<T>(name, frameName, bundleName);

    /// <summary>Gives the sprite a mask of its own shape, which grows with <see cref="maskProgress"/>.</summary>
    /// <param name="isCustomRangeActive">Limits the mask to sprites that are sorted between back and front.</param>
    public void createMask(
        bool isCustomRangeActive = false, string? frontSortingLayer = null, int frontSortingOrder = 0, string? backSortingLayer = null,
        int backSortingOrder = 0)
    {
        mask ??= new SceneObject("Mask", go).Add<SpriteMask>();
        mask.Sprite = spriteRenderer.Sprite;
        mask.AlphaCutoff = 0.01f;
        mask.HasRange = isCustomRangeActive;
        if (isCustomRangeActive)
        {
            mask.FrontSortingLayer = frontSortingLayer ?? SortingLayer.Default;
            mask.FrontSortingOrder = frontSortingOrder;
            mask.BackSortingLayer = backSortingLayer ?? SortingLayer.Default;
            mask.BackSortingOrder = backSortingOrder;
        }

        maskInteraction = maskDirection == CCSpriteMaskDirection.Hollow ? MaskInteraction.Outside : MaskInteraction.Inside;
    }

    /// <summary>Shows the whole sprite again.</summary>
    public void removeMask() => maskInteraction = MaskInteraction.None;

    public void reloadMask()
    {
        if (mask == null)
            return;

        mask.Enabled = maskInteraction != MaskInteraction.None;
        if (!mask.Enabled || originSize.X <= 0 || originSize.Y <= 0)
            return;

        var whole = size / originSize;
        var part = whole * maskProgress;
        mask.Transform.LocalScale = maskDirection switch
        {
            CCSpriteMaskDirection.Horizontal => new Vector3(part.X, whole.Y, 1),
            CCSpriteMaskDirection.Vertical => new Vector3(whole.X, part.Y, 1),
            CCSpriteMaskDirection.Hollow => new Vector3(part, 1),
            _ => mask.Transform.LocalScale,
        };
    }

    public override void updateTexture()
    {
        if (frameName == null)
            return;

        var density = 1f;
        Rect? slice = null;
        var tiled = false;
        if (!frameName.StartsWith(Address, StringComparison.Ordinal))
        {
            texture = held.Take(frameName, bundleName);
            textureOriginSize = texture == null ? default : new Vector2(texture.Width, texture.Height);
            textureRect = new Rect(0, 0, textureOriginSize.X, textureOriginSize.Y);
            textureOffset = default;
        }
        else if (UIPackages.GetPicture(frameName) is { Texture: { } sheet } picture)
        {
            texture = sheet;
            density = picture.Density;
            slice = picture.Slice;
            tiled = picture.IsTiled;
            // y points down in UI packages, and up on the field.
            var region = picture.Region;
            textureRect = region with { Y = sheet.Height - region.FarY };
            textureOriginSize = picture.Size * density;
            textureOffset = new Vector2(picture.Offset.X * density, textureOriginSize.Y - region.Height - picture.Offset.Y * density);
        }
        else
        {
            Log.WarnOnce($"picture {frameName}", $"there is no picture '{frameName}'");
            texture = null;
        }

        if (texture == null || textureRect.Width <= 0 || textureRect.Height <= 0)
        {
            originSize = default;
            Show(null);
            return;
        }

        originSize = textureOriginSize / (pixelsPerUnit * density);
        pivot = (anchorPoint * textureOriginSize - textureOffset) / textureRect.Size;
        spriteRenderer.DrawMode = tiled ? SpriteDrawMode.Tiled : slice != null ? SpriteDrawMode.Sliced : SpriteDrawMode.Simple;
        if (slice is { } middle)
            slice = new Rect(middle.X * density, middle.Y * density, middle.Width * density, middle.Height * density);
        Show(CacheUtils.Instance.AddSprite(frameName, pivot, pixelsPerUnit * density, texture, textureRect, slice));
    }

    public override void onEnable()
    {
        base.onEnable();
        anchorPoint = Middle;
        maskInteraction = MaskInteraction.None;
    }

    public override void onDisable()
    {
        base.onDisable();
        frameName = null;
        texture = null;
        held.LetGo();
    }

    public override void handleColorChanged() => spriteRenderer.Color = color;

    public override void handleAnchorPointChanged() => updateTexture();

    public override void handleContentSizeChanged()
    {
        spriteRenderer.Size = size;
        reloadMask();
    }

    protected override void OnCreated()
    {
        render = spriteRenderer = go.GetOrAdd<SpriteRenderer>();
        initialize();
        anchorPoint = Middle;
    }

    private void Show(Sprite? picture)
    {
        spriteRenderer.Sprite = picture;
        size = originSize;
        mask?.Sprite = picture;
    }
}
