namespace Engine.Drawing;

/// <summary>Draws something at its object's position. Disable the renderer to hide it.</summary>
public abstract class Renderer : Sorted
{
    /// <summary>Null draws with the plain sprite shader.</summary>
    public Material? Material { get; set; }

    internal abstract void Draw(Canvas canvas);
}
