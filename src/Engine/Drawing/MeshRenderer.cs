namespace Engine.Drawing;

/// <summary>Shows a mesh: the figures, and plain coloured shapes.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    /// <summary>Null uses the main texture of the material; without that, only the corners' colours are drawn.</summary>
    public Texture? Texture { get; set; }

    public BlendMode Blend { get; set; }

    /// <summary>Opacity of the finished picture: below 1 no triangle shows through another. That costs a layer.</summary>
    internal float PictureAlpha { get; set; } = 1;

    /// <summary>Multiplied with the picture.</summary>
    internal Color Tint { get; set; } = Color.White;

    /// <summary>From 0 to 1: how much of the picture is covered with white.</summary>
    internal float Whiteness { get; set; }

    internal override void Draw(Canvas canvas)
    {
        if (Mesh == null)
            return;

        var color = Tint * (Material?.Color ?? Color.White);
        var isFaint = PictureAlpha < 1;
        if (isFaint)
            canvas.BeginFaint(Mesh, Transform.ToWorld, PictureAlpha);
        var picture = Texture ?? Material?.MainTexture ?? Texture.White;
        canvas.AddMesh(Mesh, picture, Blend, Transform.ToWorld, color.WithAlpha(color.A * canvas.Alpha));
        if (Whiteness > 0)
            canvas.AddMesh(Mesh, picture, Blend, Transform.ToWorld, Color.White.WithAlpha(Whiteness * canvas.Alpha), flat: true);
        if (isFaint)
            canvas.EndFaint();
    }
}
