using System.Numerics;
using Engine.Drawing;

namespace Engine.UI;

/// <summary>
/// Shows a UI element on the battlefield: a progress bar, a text. A hundred of its units are one of the field, and its
/// upper left corner lies on the object's position unless it has another anchor.
/// </summary>
public sealed class ElementRenderer : Renderer
{
    private static readonly Matrix3x2 ToField = Matrix3x2.CreateScale(1 / Sprite.DefaultPixelsPerUnit, -1 / Sprite.DefaultPixelsPerUnit);
    private static readonly UICanvas Screen = new();

    public UIObject? Element { get; set; }

    internal override void Draw(Canvas canvas)
    {
        if (Element == null)
            return;

        Screen.Begin(canvas, ToField * Transform.ToWorld * canvas.View);
        Screen.DrawChild(Element, Vector2.Zero);
        Screen.End();
    }
}
