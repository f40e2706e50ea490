namespace Engine.Drawing;

/// <summary>Shows something at its object's place. Hiding a thing disables its renderer.</summary>
public abstract class Renderer : Sorted
{
    /// <summary>None draws with the plain sprite shader.</summary>
    public Material? Material { get; set; }

    internal abstract void Draw(Canvas canvas);
}
