namespace Engine.UI;

/// <summary>The thin bar beside a pane whose content is larger than the pane. It can't be dragged.</summary>
internal static class ScrollBar
{
    private const float Thickness = 12, Gap = 6, ShortestGrip = 64;

    private static readonly Color Grip = Color.Parse("#A9824A");

    public static void Draw(UICanvas canvas, UIComponent owner, ScrollPane pane)
    {
        if (pane.IsPaged || !pane.TouchEnabled)
            return;

        if (pane.Axis != ScrollAxis.Horizontal)
            Draw(canvas, owner.Width, owner.Height, pane.ViewHeight, pane.ContentHeight, pane.PosY, isUpright: true);
        if (pane.Axis != ScrollAxis.Vertical)
            Draw(canvas, owner.Height, owner.Width, pane.ViewWidth, pane.ContentWidth, pane.PosX, isUpright: false);
    }

    private static void Draw(UICanvas canvas, float edge, float length, float view, float content, float position, bool isUpright)
    {
        if (content <= view + 1)
            return;

        // It lies outside of the pane, where it covers no cell, or inside if there is no room.
        var hasRoom = canvas.CanSee(Area(edge + Gap + Thickness, 0, length));
        var side = hasRoom ? edge + Gap : edge - Gap - Thickness;
        var grip = Math.Min(length, Math.Max(ShortestGrip, length * view / content));
        var start = (length - grip) * Math.Clamp(position / (content - view), 0, 1);
        canvas.DrawShape(GraphShape.Rect, Area(side, 0, length), Thickness / 2, Grip.WithAlpha(0.25f), 0, default);
        canvas.DrawShape(GraphShape.Rect, Area(side, start, grip), Thickness / 2, Grip, 0, default);

        Rect Area(float across, float along, float size) =>
            isUpright ? new Rect(across, along, Thickness, size) : new Rect(along, across, size, Thickness);
    }
}
