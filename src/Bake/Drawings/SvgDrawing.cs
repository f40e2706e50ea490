using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace Bake.Drawings;

/// <summary>An SVG file, rendered whole or by its named groups.</summary>
internal sealed class SvgDrawing
{
    private static readonly XNamespace Svg = "http://www.w3.org/2000/svg";

    private readonly Dictionary<string, XElement> named = [];
    private readonly XElement root;
    private readonly string file;

    public SvgDrawing(byte[] bytes, string file)
    {
        this.file = file;
        try
        {
            root = XDocument.Load(new MemoryStream(bytes), LoadOptions.SetLineInfo).Root!;
        }
        catch (XmlException exception)
        {
            throw new ContentException(file, exception.LineNumber, exception.Message.Split(" Line ")[0]);
        }

        if (root.Name != Svg + "svg")
            throw new ContentException(file, 1, "this is no SVG: its root is not <svg xmlns=\"http://www.w3.org/2000/svg\">");

        foreach (var element in root.Descendants())
        {
            if (element.Attribute("id")?.Value is { } id)
                named.TryAdd(id, element);
        }

        foreach (var element in root.Descendants())
        {
            if (References(element).FirstOrDefault(id => !named.ContainsKey(id)) is { } missing)
                throw Mistake(element, $"there is no '{missing}' in this drawing");
        }
    }

    /// <summary>The ids of all elements, in the order of the file.</summary>
    public IEnumerable<string> Names => named.Keys;

    public bool Has(string group) => named.ContainsKey(group);

    public string? Attribute(string name) => root.Attribute(name)?.Value;

    public ContentException Mistake(XElement? at, string mistake) => new(file, at is IXmlLineInfo line ? line.LineNumber : 1, mistake);

    /// <summary>Renders the content of the view box.</summary>
    /// <param name="keepEdges">Keeps transparent edges, for pictures that stretch or repeat.</param>
    public PicturePixels DrawWhole(float scale, bool keepEdges)
    {
        using var svg = new SKSvg();
        var picture = Load(svg, root);
        var size = picture.CullRect;
        return PicturePixels.Draw(
            picture, new SKRectI(0, 0, (int)MathF.Ceiling(size.Width * scale), (int)MathF.Ceiling(size.Height * scale)), scale, keepEdges);
    }

    /// <summary>Renders a named group around its own 0,0, wherever it lies. An empty group gives an empty picture.</summary>
    public PicturePixels DrawGroup(string group, float scale)
    {
        // Only the elements that the group needs: a figure's drawing is read once for each of its parts.
        var needed = new List<XElement>();
        Collect(named[group]);
        var alone = new XElement(Svg + "svg",
            new XElement(Svg + "defs", needed.Select(element => new XElement(element))),
            new XElement(Svg + "use", new XAttribute("href", "#" + group)));
        using var svg = new SKSvg();
        var picture = Load(svg, alone);
        var bounds = picture.CullRect;
        // The computed bounds leave out some strokes, so a margin is added, and enlarged while the picture touches the edge.
        for (var margin = 16f; ; margin *= 4)
        {
            var area = SKRectI.Ceiling(new SKRect(
                (bounds.Left - margin) * scale, (bounds.Top - margin) * scale, (bounds.Right + margin) * scale, (bounds.Bottom + margin) * scale));
            var pixels = PicturePixels.Draw(picture, area, scale);
            if (!pixels.TouchesEdge || margin > 1000)
                return pixels;
        }

        void Collect(XElement element)
        {
            // If a parent is already in the list, its children are included.
            if (needed.Exists(other => other == element || other.Descendants().Contains(element)))
                return;

            needed.RemoveAll(other => element.Descendants().Contains(other));
            needed.Add(element);
            foreach (var id in element.DescendantsAndSelf().SelectMany(References).Distinct())
                Collect(named[id]);
        }
    }

    private SKPicture Load(SKSvg svg, XElement element)
    {
        try
        {
            return svg.FromSvg(element.ToString(SaveOptions.DisableFormatting)) ?? throw Mistake(root, "this drawing is empty");
        }
        catch (Exception exception) when (exception is not ContentException)
        {
            throw Mistake(root, $"this drawing can't be read: {exception.Message}");
        }
    }

    private static IEnumerable<string> References(XElement element)
    {
        foreach (var attribute in element.Attributes())
        {
            var value = attribute.Value;
            if (attribute.Name.LocalName == "href" && value.StartsWith('#'))
                yield return value[1..];
            else if (value.StartsWith("url(#"))
                yield return value[5..].TrimEnd(')', ' ');
        }
    }
}
