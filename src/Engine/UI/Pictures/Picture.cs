using System.Numerics;
using Engine.Drawing;
using SkiaSharp;

namespace Engine.UI;

/// <summary>
/// A picture of a package: a part of one of its atlases. Transparent edges are cut away there, so the part may be smaller than the picture.
/// It is shared by all who show it, and valid until the package is unloaded.
/// </summary>
public sealed class Picture
{
    private readonly Func<Texture?> texture, textureIfReady;

    internal Picture(string name, Func<Texture?> texture, Func<Texture?> textureIfReady)
    {
        Name = name;
        this.texture = texture;
        this.textureIfReady = textureIfReady;
    }

    /// <summary>A picture from elsewhere: a downloaded portrait, a snapshot.</summary>
    public Picture(Texture texture)
    {
        Name = texture.Name;
        this.texture = textureIfReady = () => texture;
        Region = new Rect(0, 0, texture.Width, texture.Height);
        Size = Region.Size;
    }

    public string Name { get; }

    /// <summary>The atlas. Reading this for the first time decodes it; null if it is broken or gone.</summary>
    public Texture? Texture => texture() is { IsDisposed: false } sheet ? sheet : null;

    /// <summary>The atlas, or null while it is being decoded. The game goes on meanwhile, and the picture appears when it is ready.</summary>
    internal Texture? TextureIfReady => textureIfReady() is { IsDisposed: false } sheet ? sheet : null;

    /// <summary>Its part of the atlas in pixels, from the atlas's upper left corner.</summary>
    public Rect Region { get; internal init; }

    /// <summary>Pixels of the atlas for one unit.</summary>
    public float Density { get; internal init; } = 1;

    /// <summary>Size of the whole picture in units.</summary>
    public Vector2 Size { get; internal init; }

    /// <summary>Position of the part within the whole picture, in units.</summary>
    public Vector2 Offset { get; internal init; }

    /// <summary>The middle that stretches while the corners keep their size, in units; null if the whole picture stretches.</summary>
    public Rect? Slice { get; internal init; }

    public bool IsTiled { get; internal init; }

    /// <summary>The whole picture as an image of that size in pixels. The caller owns it.</summary>
    internal SKImage ToImage(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        surface.Canvas.Clear();
        surface.Canvas.Scale(width / Size.X, height / Size.Y);
        var place = SKRect.Create(Offset.X, Offset.Y, Region.Width / Density, Region.Height / Density);
        if (Texture is { } sheet)
            surface.Canvas.DrawImage(sheet.Image, Region.ToSkia(), place, Texture.Sampling);
        return surface.Snapshot();
    }

    public override string ToString() => Name;
}
