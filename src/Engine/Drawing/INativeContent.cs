namespace Engine.Drawing;

/// <summary>Content that draws itself on the canvas of a screen: a scene object, a skeleton.</summary>
public interface INativeContent : IDisposable
{
    float Alpha { get; set; }

    /// <summary>Draws at the canvas's origin, y down.</summary>
    void Draw(Canvas canvas);
}
