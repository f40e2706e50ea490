/*
 * Finds, renders and packs the pictures of one figure. Unfold first replaces the families in the
 * file, then Find renders a group when it is asked for and remembers it, and Arrange at last puts
 * all that was remembered into one atlas and writes the places into the file. Parsed drawings are
 * kept in open and rendered pixels in parts; the pixels belong to this object until Dispose.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Bake.Drawings;
using Engine;
using Engine.Figures;
using SkiaSharp;

namespace Bake.Figures;

/// <summary>Renders each part of a figure once and arranges them in one atlas.</summary>
/// <param name="colors">Colours to replace in these drawings, but not in those that a slot names itself.</param>
internal sealed partial class FigureParts(BakeJob job, List<string> drawings, Dictionary<string, string> colors, float detail)
    : IDisposable
{
    private readonly Dictionary<string, SvgDrawing> open = [];
    /// <summary>
    /// The key includes additive, because a group that is used both ways needs an entry under
    /// "pictures" and another under "lights". Empty groups are kept too, so that they aren't drawn
    /// again.
    /// </summary>
    private readonly Dictionary<(string Group, bool Additive), PicturePixels> parts = [];

    [GeneratedRegex(@"#[0-9A-Fa-f]{6}\b")]
    public static partial Regex Color();

    /// <summary>
    /// Gives the area in the figure's units, or null for a group that draws nothing. The place only
    /// serves to point a mistake at its line.
    /// </summary>
    public FigurePicture? Find(string group, bool additive, PlacedJson place)
    {
        if (!parts.TryGetValue((group, additive), out var part))
            parts[(group, additive)] = part = Draw(group, place);
        return part.Bitmap == null ? null : new FigurePicture(default, AreaOf(part));
    }

    /// <summary>
    /// Replaces a picture such as "sword*" by one for each group of its drawing whose name begins so. Those that are listed too keep what
    /// they have.
    /// </summary>
    public void Unfold(PlacedJson file)
    {
        foreach (var pictures in (file["slots"]?.Items ?? []).Select(slot => slot["pictures"]).OfType<PlacedJson>())
        {
            // ToList is needed because the loop removes and adds fields of the same list.
            foreach (var (family, picture) in pictures.Fields.Where(field => field.Key.EndsWith('*')).ToList())
            {
                pictures.Fields.RemoveAll(field => field.Key == family);
                var group = picture.IsText ? picture : picture["group"] ?? throw picture.Mistake("a family of pictures needs its group");
                if (group.AsText().Split('#') is not [var drawing, var start] || start != family)
                    throw group.Mistake($"write the drawing and the family here, such as 'swords#{family}'");

                // For 'swords#sword*' the start without its star is 'sword', so the ids 'sword1'
                // and 'sword_long' are both taken. A name that is already there, by hand or from
                // an earlier family, is left alone.
                foreach (var name in Open(drawing, group).Names.Where(name => name.StartsWith(start[..^1]) && pictures[name] == null))
                {
                    var one = PlacedJson.New(JsonValueKind.String, group, $"{drawing}#{name}");
                    if (!picture.IsText)
                    {
                        // Each picture gets its own copy of the family's fields, since each names
                        // another group.
                        var placed = PlacedJson.New(JsonValueKind.Object, picture);
                        placed.Fields.AddRange(picture.Fields);
                        placed.Set("group", one);
                        one = placed;
                    }

                    pictures.Set(name, one);
                }
            }
        }
    }

    /// <summary>Writes the position of each part into the figure's file.</summary>
    /// <returns>The atlas as a picture file; empty for a figure without pictures.</returns>
    public byte[] Arrange(PlacedJson file)
    {
        // Sorted by name and not by the order in which Find was called. The places must come back
        // in this same order, because Zip pairs the two lists by position.
        var seen = parts.Where(part => part.Value.Bitmap != null).OrderBy(part => part.Key.Group, StringComparer.Ordinal).ToList();
        if (seen.Count == 0)
            return [];

        var sizes = seen.ConvertAll(part => part.Value.Place.Size);
        var (places, sheets) = Atlas.Arrange(sizes, int.MaxValue / 2);
        foreach (var section in new[] { "pictures", "lights" })
        {
            // An entry looks like "sword":[4,8,40,60,-5,-10,20,30]: position and size in the atlas
            // in pixels, then the area in the figure's units.
            var list = string.Join(",", seen.Zip(places)
                .Where(part => part.First.Key.Additive == (section == "lights"))
                .Select(part => $"{JsonSerializer.Serialize(part.First.Key.Group)}:{Numbers(part.Second.Place, part.First.Value)}"));
            file.Set(section, PlacedJson.Parse($"{{{list}}}", file.File));
        }

        // Only the first sheet is drawn, so all parts must have their place on it.
        using var sheet = Atlas.Draw(sheets[0], seen.Zip(places, (part, place) => (part.Value, place.Place)));
        return SheetFile.Write(sheet);

        string Numbers(SKPointI place, PicturePixels part)
        {
            // The culture matters below: with a decimal comma, 2.5 would become two numbers of the
            // list.
            var area = AreaOf(part);
            return string.Create(CultureInfo.InvariantCulture,
                $"[{place.X},{place.Y},{part.Place.Width},{part.Place.Height},{area.X},{area.Y},{area.Width},{area.Height}]");
        }
    }

    public void Dispose()
    {
        foreach (var part in parts.Values)
            part.Dispose();
    }

    /// <summary>
    /// Drawings have their y downwards and figures upwards, so the negated bottom edge becomes the
    /// lower y. With detail 2, a place from -10,-40 to 30,20 gives x -5, y -10, width 20 and height
    /// 30.
    /// </summary>
    private Rect AreaOf(PicturePixels part) =>
        new(part.Place.Left / detail, -part.Place.Bottom / detail, part.Place.Width / detail, part.Place.Height / detail);

    /// <summary>
    /// Goes through the text once, so two colours can be swapped: a colour that was put in is not
    /// looked up again. Only colours of exactly six digits are found, neither #abc nor one with
    /// eight.
    /// </summary>
    private byte[] Recolored(byte[] svg) => Encoding.UTF8.GetBytes(
        Color().Replace(Encoding.UTF8.GetString(svg), found => colors.GetValueOrDefault(found.Value, found.Value)));

    private SvgDrawing Open(string drawing, PlacedJson place)
    {
        if (open.TryGetValue(drawing, out var svg))
            return svg;

        var path = job.Find("skeletons", drawing + ".svg") ?? throw place.Mistake($"there is no drawing {drawing}.svg");
        var bytes = colors.Count > 0 && drawings.Contains(drawing) ? Recolored(job.Bytes(path)) : job.Bytes(path);
        return open[drawing] = new SvgDrawing(bytes, job.NameOf(path));
    }

    /// <summary>
    /// The first drawing that has the group wins, so a figure redraws an inherited part by using
    /// its id in its own drawing. Those after it aren't opened for this part.
    /// </summary>
    private PicturePixels Draw(string group, PlacedJson place)
    {
        // "weapons#sword" names the drawing; otherwise the figure's own is searched, then those of the figures that it extends.
        var named = group.Split('#');
        var places = named.Length == 2 ? [named[0]] : drawings;
        foreach (var drawing in places)
        {
            var svg = Open(drawing, place);
            if (svg.Has(named[^1]))
                return svg.DrawGroup(named[^1], detail);
        }

        throw place.Mistake(places.Count == 0
            ? $"there is no drawing for '{group}'"
            : $"there is no group '{named[^1]}' in {string.Join(" or ", places.Select(drawing => drawing + ".svg"))}");
    }
}
