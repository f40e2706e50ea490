using System.Numerics;
using Engine.Window;

namespace Engine.UI;

public enum Cursor { Arrow, Hand, Text }

/// <summary>What the mouse rests on. Whatever can be tapped lights up under it and shows the hand.</summary>
internal sealed class Hover(UIRoot root)
{
    /// <summary>What listens on a larger area is a sheet that closes a window or swallows taps, and no button.</summary>
    private const float LargestArea = Screen.Width * Screen.Height / 3f;

    private UIObject? lit;

    /// <summary>None while the mouse is outside of the window, or the player uses his fingers.</summary>
    public Vector2? Place { get; set; }

    public Cursor Cursor { get; private set; }

    /// <summary>Every frame, since screens also come and go under a mouse that rests.</summary>
    public void Update(bool isPressed)
    {
        lit?.IsHovered = false;
        lit = null;
        if (isPressed)
            return;

        Cursor = Cursor.Arrow;
        if (Place is not { } place)
            return;

        for (var each = root.HitTest(place); each != null && Cursor == Cursor.Arrow; each = each.Parent)
        {
            if (each is TextInput)
                Cursor = Cursor.Text;
            else if (each is RichTextField text)
                Cursor = text.HasLinkAt(place) ? Cursor.Hand : Cursor.Arrow;
            else if (TakesTaps(each))
                (Cursor, lit, each.IsHovered) = (Cursor.Hand, each, true);
        }
    }

    private static bool TakesTaps(UIObject thing) =>
        thing.Width * thing.Height <= LargestArea
        && (thing is Button or ComboBox
            || thing.EventFor(TouchPhase.Click) is { HasHandlers: true }
            || thing.Parent is UIList { HearsItems: true });
}
