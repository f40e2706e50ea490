using System.Numerics;
using Engine.Window;

namespace Engine.UI;

public enum Cursor { Arrow, Hand, Text }

/// <summary>The element under the mouse. If it can be tapped, it is highlighted and the cursor becomes a hand.</summary>
internal sealed class Hover(UIRoot root)
{
    /// <summary>A larger element that listens to touches is no button: it closes a window or swallows taps.</summary>
    private const float LargestArea = Screen.Width * Screen.Height / 3f;

    private UIObject? lit;

    /// <summary>Null while the mouse is outside of the window, or the player uses his fingers.</summary>
    public Vector2? Place { get; set; }

    public Cursor Cursor { get; private set; }

    /// <summary>Called every frame, since elements also appear and disappear under a resting mouse.</summary>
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
