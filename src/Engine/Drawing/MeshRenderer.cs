using System.Numerics;

namespace Engine.Drawing;

/// <summary>Shows a mesh: the figures, and plain coloured shapes.</summary>
public sealed class MeshRenderer : Renderer
{
    /// <summary>In units of the world, whatever the size of the picture.</summary>
    private const float RimWidth = 0.07f;

    private static readonly Vector2[] RimSides =
        [.. Enumerable.Range(0, 8).Select(static i => RimWidth * new Vector2(MathF.Cos(i * MathF.PI / 4), MathF.Sin(i * MathF.PI / 4)))];

    public Mesh? Mesh { get; set; }

    /// <summary>Null uses the main texture of the material; without that, only the corners' colours are drawn.</summary>
    public Texture? Texture { get; set; }

    public BlendMode Blend { get; set; }

    /// <summary>Opacity of the finished picture: below 1 no triangle shows through another. That costs a layer.</summary>
    internal float PictureAlpha { get; set; } = 1;

    /// <summary>From 0 to 1: how much of the picture is covered with white.</summary>
    internal float Whiteness { get; set; }

    /// <summary>The colour of a line around the whole picture; null for none.</summary>
    internal Color? Rim { get; set; }

    /// <summary>Fills the whole picture with one colour; null shows it as it is.</summary>
    internal Color? Silhouette { get; set; }

    internal override void Draw(Canvas canvas)
    {
        if (Mesh == null)
            return;

        var color = Silhouette ?? Material?.Color ?? Color.White;
        var isFaint = PictureAlpha < 1;
        if (isFaint)
            canvas.BeginFaint(Mesh, Transform.ToWorld, PictureAlpha);
        var picture = Texture ?? Material?.MainTexture ?? Texture.White;
        if (Rim is { } rim)
            DrawRim(canvas, Mesh, picture, rim);
        canvas.AddMesh(Mesh, picture, Blend, Transform.ToWorld, color.WithAlpha(color.A * canvas.Alpha), flat: Silhouette != null);
        if (Whiteness > 0)
            canvas.AddMesh(Mesh, picture, Blend, Transform.ToWorld, Color.White.WithAlpha(Whiteness * canvas.Alpha), flat: true);
        if (isFaint)
            canvas.EndFaint();
    }

    /// <summary>The picture's outline, drawn a line's width to each side. The picture then covers all but the rim.</summary>
    private void DrawRim(Canvas canvas, Mesh mesh, Texture picture, Color rim)
    {
        var color = rim.WithAlpha(rim.A * canvas.Alpha);
        foreach (var side in RimSides)
            canvas.AddMesh(mesh, picture, Blend, Transform.ToWorld * Matrix3x2.CreateTranslation(side), color, flat: true);
    }
}
