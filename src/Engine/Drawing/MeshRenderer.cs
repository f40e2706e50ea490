namespace Engine.Drawing;

/// <summary>Shows a mesh: the figures, and plain coloured shapes.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>None takes the main texture of the material; without one, the corners' colours show alone.</summary>
    public Texture? Texture { get; set; }

    public BlendMode Blend { get; set; }

    internal override void Draw(Canvas canvas)
    {
        if (Mesh == null)
            return;

        var color = Material?.Color ?? Color.White;
        canvas.AddMesh(Mesh, Texture ?? Material?.MainTexture ?? Texture.White, Blend, Transform.ToWorld, color.WithAlpha(color.A * canvas.Alpha));
    }
}
