namespace Game.UI;

public static class GObjectConvert
{
    public static Vector2 centerPoint(UIObject obj) => obj.Center;

    /// <summary>Scrolls an item to the middle of the list, as far as possible.</summary>
    /// <param name="velocity">True for vertical, false for horizontal lists.</param>
    public static void scrollToCenter(UIList list, UIObject node, bool velocity = true, bool needAni = true) =>
        scrollToCenter(list, node, 0, velocity, needAni);

    /// <param name="height">An additional distance.</param>
    public static void scrollToCenter(UIList list, UIObject node, float height, bool velocity = true, bool needAni = true)
    {
        if (list.Scroll is not { } pane)
            return;

        if (velocity)
            pane.SetPos(pane.PosX, node.Y + node.Height / 2 - list.Height / 2 + height, needAni);
        else
            pane.SetPos(node.X + node.Width / 2 - list.Width / 2 + height, pane.PosY, needAni);
    }
}
