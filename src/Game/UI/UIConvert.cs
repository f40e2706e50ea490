using Engine.Window;

namespace Game.UI;

/// <summary>
/// Converts points between elements, the screen and cameras. In elements y points down; on the screen and for cameras it points up.
/// </summary>
public static partial class UIConvert
{
    public static Vector2 convertToWorldSpace(UIObject obj, Vector2 vector) => Flip(obj.ToScreen(vector));

    public static Vector2 convertScreenPosToNodeSpace(UIObject obj, Vector2 vector) => obj.FromScreen(Flip(vector));

    private static Vector2 Flip(Vector2 point) => point with { Y = Screen.Height - point.Y };
}
