/*
 * Turns each figure of the content folder into one packed asset. Make takes the key from the end
 * of the thing's path and leaves the work to Pack: Complete gathers the chain of extended files
 * with their drawings and replaced colours, FigureParts renders the pictures, and the merged file
 * is written together with the atlas. FigureLineUp and FigureSheet call Pack too and read its
 * bytes back at once.
 */
using System.Numerics;
using Engine;
using Engine.Figures;

namespace Bake.Figures;

/// <summary>
/// Figures: `hero1.skeleton.json` with the drawing `hero1.svg`, anywhere in `content/skeletons`. See docs/content/figures.md.
/// </summary>
internal sealed class FigureKind : IContentKind
{
    private const string Ending = ".skeleton.json";
    private const string Folder = "skeletons";

    public string[] Code => ["Bake/Figures/*.cs", "Bake/Drawings/*.cs", "Engine/Figures/*.cs", "Engine/Drawing/PackedPicture.cs"];

    public IEnumerable<string> Things(ContentFolder content) =>
        content.Figures().Distinct().Select(key => $"figures/{key}");

    public void Make(string thing, BakeJob job)
    {
        var key = Path.GetFileName(thing);
        job.Add($"{key}_SkeletonData.asset", "skeleton", Pack(key, job));
    }

    public static byte[] Pack(string key, BakeJob job)
    {
        var drawings = new List<string>();
        // Ignores case, so that #ff8800 in a drawing is also found under #FF8800.
        var colors = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        var file = Complete(key, job, drawings, colors, []);
        var detail = file["detail"]?.AsNumber() ?? SkeletonPack.UsualDetail;
        if (detail is <= 0 or > 8)
            throw file["detail"]!.Mistake("the detail lies between 0 and 8");

        using var parts = new FigureParts(job, drawings, colors, detail);
        // The order counts: Unfold must list the single pictures before the reader looks for them,
        // the calls of Find render the parts, and Arrange places only what has been rendered and
        // writes the positions into the file that is packed last.
        parts.Unfold(file);
        var figure = SkeletonReader.Read(key, file, Vector2.One, parts.Find, job.Report);
        if (job.Has($"{Folder}/names.json"))
            FigureNames.Check(figure, file, job.Json($"{Folder}/names.json"), job.Report);
        var sheet = parts.Arrange(file);
        return SkeletonPack.Write(file, sheet);
    }

    /// <summary>
    /// The file merged with everything that it extends. Drawings are listed in the order in which parts are searched.
    /// </summary>
    /// <param name="colors">Filled with the replaced colours; those of the extending file take precedence.</param>
    private static PlacedJson Complete(
        string key, BakeJob job, List<string> drawings, Dictionary<string, string> colors, List<string> heirs)
    {
        var file = job.Json(job.Find(Folder, key + Ending) ?? throw new ContentException(job.NameOf(Folder), 1, $"there is no figure '{key}'"));
        if (job.Find(Folder, key + ".svg") != null)
            drawings.Add(key);
        foreach (var (drawn, wanted) in file["recolor"]?.Fields ?? [])
        {
            if (!FigureParts.Color().IsMatch(drawn) || !FigureParts.Color().IsMatch(wanted.AsText()))
                throw wanted.Mistake("colours are written #RRGGBB");
            // The extending file comes before its ancestors in this recursion, so TryAdd keeps its
            // colour.
            colors.TryAdd(drawn, wanted.AsText());
        }

        PlacedJson? parent = null;
        if (file["extends"] is { } extended)
        {
            heirs.Add(key);
            // If a extends b and b extends a, heirs holds both when b is read, and its 'a' is
            // caught before the recursion could run without end.
            if (heirs.Contains(extended.AsText()))
                throw extended.Mistake($"'{key}' extends itself");
            // Checked here so that the mistake points at "extends"; the check at the top of this
            // method knows only the folder.
            if (job.Find(Folder, extended.AsText() + Ending) == null)
                throw extended.Mistake($"there is no figure '{extended.AsText()}' to extend");
            parent = Complete(extended.AsText(), job, drawings, colors, heirs);
        }

        return FigureFile.Complete(file, parent, job.Report);
    }
}
