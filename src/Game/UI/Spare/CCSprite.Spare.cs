/*
 * Makes a node from a finished sprite, and reads single pixels of a node's texture.
 */
namespace Game.UI;

partial class CCSprite
{
    public static CCSprite sprite(Sprite sprite)
    {
        var made = CCSprite.sprite(null, null);
        made.spriteRenderer.DrawMode = SpriteDrawMode.Simple;
        made.originSize = sprite.Bounds.Size;
        made.Show(sprite);
        return made;
    }

    /// <summary>The colour of a pixel, counted from the lower left corner; transparent outside.</summary>
    public Color getPixel(float x, float y)
    {
        var place = new Vector2(x, y) - textureOffset;
        if (texture == null || place.X < 0 || place.Y < 0 || place.X > textureRect.Width || place.Y > textureRect.Height)
            return Color.Clear;

        // With an offset of (3, 2) and a texture rectangle starting at (64, 32), pixel (10, 5) is
        // read at (71, 35).
        return texture.GetPixel((int)(textureRect.X + place.X), (int)(textureRect.Y + place.Y));
    }
}
