using System.Numerics;
using Engine.Scenes;
using Engine.Window;

namespace Engine.Drawing;

/// <summary>
/// Looks at a part of the world from its object's place. Screen points are logical pixels from the lower left corner.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Half the height of the view, in units.</summary>
    public float HalfHeight { get; set; } = Screen.Height / 200f;

    /// <summary>Width of the view by its height.</summary>
    public float Aspect { get; set; } = (float)Screen.Width / Screen.Height;

    /// <summary>A bit for each object layer that is seen.</summary>
    public uint LayerMask { get; set; } = ~0u;

    /// <summary>Cameras with a higher number draw over those with a lower one.</summary>
    public float Depth { get; set; }

    /// <summary>What the view is filled with first; a clear colour leaves what was drawn before.</summary>
    public Color ClearColor { get; set; } = Color.Black;

    /// <summary>What it sees, in the world.</summary>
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
    /// What it sees at this moment. A camera that only takes pictures is switched off, so that the screen doesn't show it.
    /// </summary>
    public Texture TakePicture(int width, int height) => SceneDrawing.TakePicture(this, width, height);

    protected override void OnEnabled() => SceneDrawing.Add(this);

    protected override void OnDisabled() => SceneDrawing.Remove(this);
}
