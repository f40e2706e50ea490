namespace Game.Core;

/// <summary>Moves a rectangle, and tells whether a point lies in it or on its edge.</summary>
public static class RectConvert
{
    public static Rect add(Rect rect, Vector2 vec)
    {
        var (halfWidth, halfHeight) = (rect.Width / 2, rect.Height / 2);
        return new Rect(
            rect.X + halfWidth + vec.X - halfWidth, rect.Y + halfHeight + vec.Y - halfHeight, rect.Width, rect.Height);
    }

    public static bool containsPoint(Rect rect, Vector2 point) =>
        rect.X <= point.X && point.X <= rect.X + rect.Width && rect.Y <= point.Y && point.Y <= rect.Y + rect.Height;
}
