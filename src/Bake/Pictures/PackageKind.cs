/*
 * Bakes each UI package into one layout file and its numbered atlas sheets. Make reads the
 * layouts, draws the pictures, arranges them and sets their places in the layout entries; only
 * then does it write the layouts and the sheets. ReadLayouts and Pictures also serve ScreenCheck,
 * which needs names and ids but no pixels. Mistakes in the content go to the job, so that one run
 * can tell several of them.
 */
using System.Globalization;
using Bake.Drawings;
using Engine;
using Engine.UI.Layouts;

namespace Bake.Pictures;

/// <summary>
/// A UI package: the layouts in `content/ui/PACKAGE` together with the pictures in `content/art/PACKAGE`, which are packed into common
/// atlases. See docs/screens/layouts.md.
/// </summary>
internal sealed class PackageKind : IContentKind
{
    /// <summary>
    /// An atlas is decoded and kept as a whole, so it is small: a screen shows a few of a package's hundreds of icons, and need not wait for the
    /// others or for their large pictures.
    /// </summary>
    private const int SheetSize = 512;

    /// <inheritdoc cref="SheetSize"/>
    private const int LargestShared = 400 * 400;

    public string[] Code => ["Bake/Pictures/*.cs", "Bake/Drawings/*.cs", "Engine/UI/Layouts/*.cs", "Engine/Drawing/PackedPicture.cs"];

    /// <summary>
    /// A package may have only layouts or only pictures, and one with both is named once: a folder
    /// A in ui and folders A and B in art give "ui/A" and "ui/B".
    /// </summary>
    public IEnumerable<string> Things(ContentFolder content) =>
        content.Folders("ui").Union(content.Folders("art")).Order(StringComparer.Ordinal).Select(package => $"ui/{package}");

    public void Make(string thing, BakeJob job)
    {
        var name = Path.GetFileName(thing);
        var package = ReadLayouts(name, job);
        var pictures = new List<(LayoutPicture Layout, PicturePixels Pixels)>();
        foreach (var file in Pictures(name, job))
        {
            // A drawing with a mistake is reported and left out, and the others still go into the
            // package.
            try
            {
                pictures.Add(Read(file, job));
            }
            catch (ContentException mistake)
            {
                job.Report(mistake);
            }
        }

        // A picture without a bitmap gets no place on a sheet, yet its entry stays in the package.
        // From here on places[i] belongs to seen[i], so neither list may be reordered or filtered
        // alone.
        var seen = pictures.Where(picture => picture.Pixels.Bitmap != null).ToList();
        var (places, sheets) = Atlas.Arrange(seen.ConvertAll(picture => picture.Pixels.Place.Size), SheetSize, LargestShared);
        for (var i = 0; i < seen.Count; i++)
        {
            var layout = seen[i].Layout;
            (layout.Sheet, (layout.X, layout.Y)) = (places[i].Sheet, (places[i].Place.X, places[i].Place.Y));
        }

        package.Pictures.AddRange(pictures.Select(picture => picture.Layout));
        // The places must be set by now, as they are written with the layouts.
        job.Add($"{name}_fui.bytes", "layouts", LayoutFile.Write(package));
        for (var number = 0; number < sheets.Count; number++)
        {
            using var sheet = Atlas.Draw(sheets[number], seen.Zip(places).Where(picture => picture.Second.Sheet == number)
                .Select(picture => (picture.First.Pixels, picture.Second.Place)));
            job.AddPart($"sheet{number}", "texture", SheetFile.Write(sheet));
        }

        // The sheets are drawn from these pixels, so they can only be released after the last
        // sheet.
        foreach (var picture in pictures)
            picture.Pixels.Dispose();
    }

    /// <summary>The drawings of a package by their names, whatever subfolders they lie in.</summary>
    internal static IEnumerable<string> Pictures(string package, BakeJob job)
    {
        var byName = job.Files($"art/{package}", "*.svg", deep: true).GroupBy(Path.GetFileName);
        foreach (var same in byName.OrderBy(same => same.Key, StringComparer.Ordinal))
        {
            // Names must be unique across subfolders: the first file wins and each further one is
            // reported. This is an iterator, so the reports come only while the caller enumerates.
            foreach (var file in same.Skip(1))
                job.Report(new ContentException(job.NameOf(file), 1, $"this name is taken by {job.NameOf(same.First())}"));
            yield return same.First();
        }
    }

    internal static LayoutPackage ReadLayouts(string name, BakeJob job)
    {
        var problems = new List<LayoutProblem>();
        const string shared = "ui/styles.xml";
        var styles = job.Has(shared) ? LayoutStyles.Read(job.NameOf(shared), job.Text(shared), problems) : new LayoutStyles();
        var files = job.Files($"ui/{name}", "*.xml").ConvertAll(file => KeyValuePair.Create(job.NameOf(file), job.Text(file)));
        var package = LayoutReader.ReadPackage(name, files, styles, problems);
        foreach (var problem in problems)
            job.Report(new ContentException(problem.File, problem.Line, problem.Text));
        return package;
    }

    internal static (LayoutPicture, PicturePixels) Read(string file, BakeJob job)
    {
        var drawing = new SvgDrawing(job.Bytes(file), job.NameOf(file));
        var slice = SliceOf(drawing);
        var tiled = drawing.Attribute("data-tile") == "true";
        // Tiled and sliced pictures ask for their edges to be kept; data-slice="0" alone does not,
        // as four zeros count as no slice.
        var pixels = drawing.DrawWhole(1, keepEdges: tiled || slice.Any(width => width > 0));
        var name = Path.GetFileNameWithoutExtension(file);
        return (new LayoutPicture
        {
            Name = name,
            Id = drawing.Attribute("data-id") ?? LayoutPackage.IdFor(name),
            Width = pixels.Place.Width,
            Height = pixels.Place.Height,
            FullWidth = pixels.Whole.Width,
            FullHeight = pixels.Whole.Height,
            OffsetX = pixels.Place.Left,
            OffsetY = pixels.Place.Top,
            SliceLeft = slice[0],
            SliceTop = slice[1],
            SliceRight = slice[2],
            SliceBottom = slice[3],
            Tiled = tiled,
        }, pixels);
    }

    /// <summary>Left, top, right and bottom from data-slice="32" or "32 48 32 48".</summary>
    private static float[] SliceOf(SvgDrawing drawing)
    {
        if (drawing.Attribute("data-slice") is not { } text)
            return new float[4];

        // An unreadable part becomes -1, which the check below refuses together with negative
        // widths: "32 x 32 48" gives 32, -1, 32 and 48 and is a mistake.
        var numbers = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(part => float.TryParse(part, CultureInfo.InvariantCulture, out var number) ? number : -1).ToArray();
        if (numbers.Length is not (1 or 4) || numbers.Any(number => number < 0))
            throw drawing.Mistake(null, $"data-slice=\"{text}\" is no width; write \"32\" or left, top, right and bottom");

        return numbers.Length == 1 ? Enumerable.Repeat(numbers[0], 4).ToArray() : numbers;
    }
}
