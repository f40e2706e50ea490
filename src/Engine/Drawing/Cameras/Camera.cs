using System.Numerics;
using Engine.Scenes;
using Engine.Window;

namespace Engine.Drawing;

/// <summary>
/// Shows the part of the world around its object. Screen points are logical pixels from the lower left corner.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of the view, in units.</summary>
    public float HalfHeight { get; set; } = Screen.Height / 200f;

    /// <summary>Width divided by height.</summary>
    public float Aspect { get; set; } = (float)Screen.Width / Screen.Height;

    /// <summary>Bit mask of the object layers that the camera sees.</summary>
    public uint LayerMask { get; set; } = ~0u;

    /// <summary>Cameras with a higher number draw over those with a lower one.</summary>
    public float Depth { get; set; }

    /// <summary>Fills the view first; a transparent colour leaves what was drawn before.</summary>
    public Color ClearColor { get; set; } = Color.Black;

    /// <summary>The visible part of the world.</summary>
    public Rect View
    {
        get
        {
            var half = new Vector2(HalfHeight * Aspect, HalfHeight);
            var corner = Transform.Position - half;
            return new Rect(corner.X, corner.Y, half.X * 2, half.Y * 2);
        }
    }

    public Vector2 WorldToScreen(Vector2 point)
    {
        var view = View;
        return (point - view.Position) / view.Size * Screen.Size;
    }

    public Vector2 ScreenToWorld(Vector2 point)
    {
        var view = View;
        return view.Position + point / Screen.Size * view.Size;
    }

    /// <summary>
    /// Draws the current view into a texture. A camera that only takes pictures is disabled, so that the screen doesn't show it.
    /// </summary>
    public Texture TakePicture(int width, int height) => SceneDrawing.TakePicture(this, width, height);

    protected override void OnEnabled() => SceneDrawing.Add(this);

    protected override void OnDisabled() => SceneDrawing.Remove(this);
}
