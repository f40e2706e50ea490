/*
 * Packs one figure and draws its animations to a PNG file, ten moments to a row, with the boxes of
 * its slots outlined on top. Run picks the animations and prints their durations, and Save draws
 * the grid. CellFor goes through the same moments beforehand to find one cell size for all, so
 * each moment is posed twice. Pose, which both use, makes a figure at one moment of an animation
 * and also serves FigureLineUp.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Figures;
using Engine.Scenes;
using SkiaSharp;

namespace Bake.Figures;

/// <summary>Draws animations as strips of pictures, one row each, for the person who draws the figure.</summary>
internal static class FigureSheet
{
    private const int Columns = 10;

    /// <param name="rest">Names of animations, none for all, and the picture file.</param>
    public static void Run(string key, string[] rest)
    {
        var job = new BakeJob(new ContentFolder(Path.GetFullPath("content"), []));
        var data = SkeletonPack.Read(key, FigureKind.Pack(key, job));
        foreach (var mistake in job.Mistakes)
            Console.Error.WriteLine(mistake.Message);

        var animations = rest.Where(name => !name.EndsWith(".png")).ToList();
        if (animations.Count == 0)
            animations = data.Animations.ToList();
        // Without a word that ends in .png, the picture is named after the figure's key.
        Save(data, animations, rest.FirstOrDefault(name => name.EndsWith(".png")) ?? $"{key}.png", 0.5f);
        foreach (var name in animations)
            Console.WriteLine(FormattableString.Invariant($"{name}: {data.DurationOf(name):0.###} s"));
    }

    private static void Save(SkeletonData data, IReadOnlyList<string> animations, string path, float scale)
    {
        var cell = CellFor(data, animations);
        // A unit takes 100 pixels at scale 1, so 50 with the 0.5 that Run passes.
        var size = cell.Size * 100 * scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)(size.X * Columns), (int)(size.Y * animations.Count)));
        surface.Canvas.Clear(new SKColor(0xFFE9DFC8));
        using var box = new SKPaint { Color = new SKColor(0xFFC8321F), IsStroke = true };
        var canvas = new Canvas(surface.Canvas) { Visible = new Rect(-1e6f, -1e6f, 2e6f, 2e6f) };
        for (var row = 0; row < animations.Count; row++)
        {
            var duration = data.DurationOf(animations[row]);
            for (var column = 0; column < Columns; column++)
            {
                // Divides by 9 and not by 10, so that the first column shows the start and the
                // last one the very end: 1.8 seconds are drawn at 0, 0.2, 0.4 and so on up to 1.8.
                var time = duration * column / (Columns - 1);
                var corner = new Vector2(size.X * column, size.Y * row);
                // Moves the upper left corner of the cell to 0,0, scales it with y flipped, as
                // figures have it upwards, and then shifts it to its column and row. The order
                // counts: the first shift is in units, the last in pixels.
                canvas.View = Matrix3x2.CreateTranslation(-cell.X, -cell.FarY) * Matrix3x2.CreateScale(100 * scale, -100 * scale)
                    * Matrix3x2.CreateTranslation(corner);
                var figure = Pose(data, animations[row], time);
                figure.Renderer!.Draw(canvas);
                canvas.Flush();
                // Comes after the figure so that the outlines lie over it, and before DestroyNow
                // because it still reads the figure's slots.
                DrawBoxes(figure, canvas.View);
                figure.Owner.DestroyNow();
            }
        }

        using var picture = surface.Snapshot();
        using var file = File.Create(path);
        picture.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);

        void DrawBoxes(Skeleton figure, Matrix3x2 view)
        {
            Span<Vector2> corners = stackalloc Vector2[4];
            foreach (var slot in figure.Slots)
            {
                if (!slot.HasBox || !slot.TryGetCorners(corners))
                    continue;

                using var outline = new SKPathBuilder();
                for (var i = 0; i < 4; i++)
                {
                    // The corners are turned into pixels with the same matrix that drew the
                    // figure, so the box fits it.
                    var corner = Vector2.Transform(corners[i], view);
                    if (i == 0)
                        outline.MoveTo(corner.X, corner.Y);
                    else
                        outline.LineTo(corner.X, corner.Y);
                }

                outline.Close();
                surface.Canvas.DrawPath(outline.Detach(), box);
            }
        }
    }

    /// <summary>
    /// Each call makes a new scene object, which Save and CellFor destroy through Owner once they
    /// are done with it. The mesh is built here, because CellFor and FigureLineUp read its
    /// positions before anything is drawn.
    /// </summary>
    public static Skeleton Pose(SkeletonData data, string animation, float time)
    {
        var figure = new SceneObject(data.Key).Add<Skeleton>();
        figure.Data = data;
        figure.Play(animation, loop: false, startAt: time);
        figure.BuildMesh();
        return figure;
    }

    /// <summary>A cell that is large enough for all pictures, so that they have the same scale.</summary>
    private static Rect CellFor(SkeletonData data, IReadOnlyList<string> animations)
    {
        // The smallest cell, for a figure that draws little or nothing. With the margin added at
        // the end it measures 1.1 by 0.8 units, or 55 by 40 pixels at scale 0.5.
        var low = new Vector2(-0.5f, -0.2f);
        var high = new Vector2(0.5f, 0.5f);
        foreach (var animation in animations)
        {
            for (var column = 0; column < Columns; column++)
            {
                // These must be the moments that Save draws; with others, a pose could reach out
                // of its cell.
                var figure = Pose(data, animation, data.DurationOf(animation) * column / (Columns - 1));
                foreach (var corner in figure.Renderer!.Mesh!.Positions)
                {
                    low = Vector2.Min(low, corner);
                    high = Vector2.Max(high, corner);
                }

                figure.Owner.DestroyNow();
            }
        }

        return Rect.FromCorners(low - new Vector2(0.05f), high + new Vector2(0.05f));
    }
}
