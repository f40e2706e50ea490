/*
 * Packs the wanted figures from the content folder, poses them and draws them in rows to a PNG
 * file. Run sorts the words of the command line and poses each figure once for each wanted pose
 * that it has; Arrange finds their foot points in pixels, and Save draws them there. Mistakes that
 * the job has collected are printed, and the picture is still written.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Figures;
using SkiaSharp;

namespace Bake.Figures;

/// <summary>Draws several figures side by side in chosen poses, to compare their builds and outlines.</summary>
internal static class FigureLineUp
{
    /// <summary>
    /// Holds for scale 1; `enemy350*1.4` is drawn with 84 pixels per unit.
    /// </summary>
    private const float PixelsPerUnit = 60;
    private const float SheetWidth = 2000;
    private const float Gap = 16;

    /// <param name="words">
    /// Figures (`enemy350`, enlarged `enemy350*1.4`), poses (`walk@0.5` is half way through), `--black` and the picture file.
    /// </param>
    public static void Run(string[] words)
    {
        var poses = words.Where(word => word.Contains('@')).DefaultIfEmpty("hold@0").Select(word => Split(word, '@')).ToList();
        var keys = words.Where(word => !word.Contains('@') && !word.EndsWith(".png") && word != "--black");
        var job = new BakeJob(new ContentFolder(Path.GetFullPath("content"), []));
        var figures = new List<(Skeleton Figure, float Scale)>();
        foreach (var (key, scale) in keys.Select(word => Split(word, '*')))
        {
            var data = SkeletonPack.Read(key, FigureKind.Pack(key, job));
            foreach (var (name, share) in poses.Where(pose => data.Animations.Contains(pose.Name)))
                figures.Add((FigureSheet.Pose(data, name, data.DurationOf(name) * share), scale * PixelsPerUnit));
        }

        foreach (var mistake in job.Mistakes)
            Console.Error.WriteLine(mistake.Message);
        Save(Arrange(figures), words.FirstOrDefault(word => word.EndsWith(".png")) ?? "figures.png", words.Contains("--black"));
    }

    /// <summary>
    /// A word without the mark gets the number 1, the plain scale of a figure. With the invariant
    /// culture, 1.4 is read with a point on every system.
    /// </summary>
    private static (string Name, float Number) Split(string word, char mark) =>
        word.Split(mark) is [var name, var number] ? (name, float.Parse(number, CultureInfo.InvariantCulture)) : (word, 1);

    /// <summary>Fills rows from left to right. The figures of a row stand on the same ground.</summary>
    private static List<Placed> Arrange(List<(Skeleton Figure, float Scale)> figures)
    {
        List<Placed> placed = [], line = [];
        float x = Gap, top = 0, height = 0;
        foreach (var (figure, scale) in figures)
        {
            // Both start at the foot point, so the ground belongs to the outline even if the
            // figure floats above it.
            Vector2 low = Vector2.Zero, high = Vector2.Zero;
            foreach (var corner in figure.Renderer!.Mesh!.Positions)
                (low, high) = (Vector2.Min(low, corner * scale), Vector2.Max(high, corner * scale));
            if (x + high.X - low.X > SheetWidth)
                EndLine();
            // With x at 16 and an outline from -30 to 50, the foot stands at 46 and the next
            // figure begins at 112. The ground stays 0 until EndLine knows the tallest figure of
            // the row.
            line.Add(new Placed(figure, scale, new Vector2(x - low.X, 0)));
            x += high.X - low.X + Gap;
            height = Math.Max(height, high.Y);
        }

        EndLine();
        return placed;

        // If the tallest figure of the first row has 120 pixels, its ground lies at 16 + 120 = 136
        // and the next row starts at 152, just below the strip of earth.
        void EndLine()
        {
            var ground = top + Gap + height;
            placed.AddRange(line.Select(one => one with { Foot = new Vector2(one.Foot.X, ground) }));
            line.Clear();
            (x, top, height) = (Gap, ground + Gap, 0);
        }
    }

    private static void Save(List<Placed> placed, string path, bool black)
    {
        // Leaves one gap for the earth below the lowest ground and two for the background. Without
        // figures the picture is 48 pixels high.
        var height = placed.Select(one => one.Foot.Y).DefaultIfEmpty().Max() + 3 * Gap;
        using var surface = SKSurface.Create(new SKImageInfo((int)SheetWidth, (int)height));
        var canvas = new Canvas(surface.Canvas) { Visible = new Rect(-1e6f, -1e6f, 2e6f, 2e6f) };
        foreach (var (figure, scale, foot) in placed)
        {
            // Figures have their y upwards and the picture downwards, hence the negative scale.
            canvas.View = Matrix3x2.CreateScale(scale, -scale) * Matrix3x2.CreateTranslation(foot);
            figure.Renderer!.Draw(canvas);
            canvas.Flush();
        }

        surface.Canvas.ResetMatrix();
        // The surface is still transparent around the figures, and SrcIn paints only where
        // something is drawn, keeping its opacity. After the earth or the background, it would
        // blacken those too.
        if (black)
            surface.Canvas.DrawColor(SKColors.Black, SKBlendMode.SrcIn);
        // DstOver paints beneath what is there: the earth goes under the figures, and the
        // background, which comes later, under both.
        using var earth = new SKPaint { Color = new SKColor(0xFFCDBC99), BlendMode = SKBlendMode.DstOver };
        foreach (var ground in placed.Select(one => one.Foot.Y).Distinct())
            surface.Canvas.DrawRect(0, ground, SheetWidth, Gap, earth);
        surface.Canvas.DrawColor(new SKColor(0xFFE9DFC8), SKBlendMode.DstOver);

        using var picture = surface.Snapshot();
        using var file = File.Create(path);
        picture.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
    }

    private sealed record Placed(Skeleton Figure, float Scale, Vector2 Foot);
}
