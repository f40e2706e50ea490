namespace Game.UI;

public static class GObjectConvert
{
    public static Vector2 centerPoint(UIObject obj) => obj.Center;

    /// <summary>Brings an item to the middle of the list, as far as the list reaches.</summary>
    /// <param name="velocity">Up and down; otherwise sideways.</param>
    public static void scrollToCenter(UIList list, UIObject node, bool velocity = true, bool needAni = true) =>
        scrollToCenter(list, node, 0, velocity, needAni);

    /// <param name="height">So much further.</param>
    public static void scrollToCenter(UIList list, UIObject node, float height, bool velocity = true, bool needAni = true)
    {
        if (list.Scroll is not { } pane)
            return;

        if (velocity)
            pane.SetPos(pane.PosX, node.Y + node.Height / 2 - list.Height / 2 + height, needAni);
        else
            pane.SetPos(node.X + node.Width / 2 - list.Width / 2 + height, pane.PosY, needAni);
    }

    /// <summary>A window whose list is anchored to both edges loses the height that the list does not need.</summary>
    public static void ShrinkAround(this UIObject window, UIList list)
    {
        list.LayoutNow();
        if (list.Scroll is { } pane)
            window.Height -= Math.Max(0, pane.ViewHeight - pane.ContentHeight);
    }
}
