using System.Numerics;
using Engine;
using Engine.Drawing;
using Game.Core;

namespace Game.App;

/// <summary>Keeps what is made from loaded assets, so that everybody who shows the same thing shares it.</summary>
// TODO: asset caches - forgetting sprites, textures and fonts
public sealed class CacheUtils : SingletonData<CacheUtils>
{
    private readonly Dictionary<(string Name, Vector2 Pivot, float PixelsPerUnit), Sprite> _sprites = [];
    private readonly Dictionary<string, Texture> _imageTextures = [];

    /// <summary>A picture that lies in a container of its own name.</summary>
    public Texture? AddImageTexture(string name)
    {
        if (!_imageTextures.TryGetValue(name, out var texture)
            && (texture = FileUtils.Instance.LoadFromFile<Texture>($"{name.ToLowerInvariant()}.resource")) != null)
            _imageTextures.Add(name, texture);
        return texture;
    }

    /// <param name="name">Its address on a screen or the name of its texture.</param>
    /// <param name="scale9Grid">The middle that stretches, in pixels from the upper left corner.</param>
    public Sprite AddSprite(string name, Vector2 pivot, float pixelsPerUnit, Texture texture, Rect textureRect, Rect? scale9Grid)
    {
        var key = (name, pivot, pixelsPerUnit);
        if (_sprites.TryGetValue(key, out var sprite) && !sprite.Texture.IsDisposed)
            return sprite;

        var border = scale9Grid is { } grid
            ? new Border(grid.X, textureRect.Height - grid.FarY, textureRect.Width - grid.Right, grid.Y)
            : default;
        return _sprites[key] = new Sprite(texture, textureRect, pivot, pixelsPerUnit, border);
    }

    protected override void OnInit() { }
}
