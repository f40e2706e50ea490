namespace Engine.Drawing;

/// <summary>Something that a screen shows without knowing what it is.</summary>
public interface INativeContent : IDisposable
{
    float Alpha { get; set; }

    /// <summary>Draws at the canvas's origin, y down.</summary>
    void Draw(Canvas canvas);
}
