namespace Game.UI;

public static class UIGetter
{
    /// <summary>Its rectangle in its parent.</summary>
    public static Rect getArea(UIObject obj) => new(obj.Left, obj.Top, obj.Width, obj.Height);
}
