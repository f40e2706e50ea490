using Bake;
using Bake.Drawings;
using Bake.Pictures;
using Engine;
using Engine.Assets;
using Engine.Drawing;
using Engine.UI;
using Engine.UI.Layouts;

namespace Preview;

/// <summary>
/// All packages as they are written right now. Layouts are read anew, which takes a moment; of the pictures only those are drawn that
/// were saved after the last build.
/// </summary>
internal sealed class PackageShelf(string root)
{
    private readonly string content = Path.Join(root, "content");
    private readonly Dictionary<string, LayoutPackage> packages = [];
    private readonly Dictionary<string, AssetFile?> built = [];
    private readonly Dictionary<string, (DateTime Written, LayoutPicture Layout, Texture? Texture)> drawn = [];

    /// <summary>What is wrong in the packages that were read last.</summary>
    public IReadOnlyList<ContentException> Mistakes { get; private set; } = [];

    public void Load()
    {
        var folder = new ContentFolder(content, []);
        Load(folder.Folders("ui").Union(folder.Folders("art")).ToList());
    }

    public void Load(IReadOnlyList<string> names)
    {
        var job = new BakeJob(new ContentFolder(content, []));
        foreach (var name in names)
            Load(name, job);

        var pictures = packages.Values.SelectMany(package => package.Pictures, (package, picture) => $"ui://{package.Name}/{picture.Name}");
        var links = new LayoutLinks(packages.Values, pictures.ToHashSet());
        var problems = new List<LayoutProblem>();
        foreach (var name in names)
            packages[name].Items.ForEach(item => links.Check(item, problems));
        Mistakes = job.Mistakes.Concat(problems.Select(problem => new ContentException(problem.File, problem.Line, problem.Text))).ToList();
    }

    private void Load(string name, BakeJob job)
    {
        var file = Path.Join(root, "baked", "content", ContentIndex.FileOf($"ui/{name}"));
        if (!built.TryGetValue(name, out var container))
            built[name] = container = File.Exists(file) ? AssetFile.Open(file) : null;

        var since = container == null ? DateTime.MinValue : File.GetLastWriteTimeUtc(file);
        var known = container?.LoadAll<LayoutFile>()[0].Pictures.ToDictionary(picture => picture.Name) ?? [];
        var firstNew = known.Values.Select(picture => picture.Sheet + 1).DefaultIfEmpty().Max();
        var sheets = new List<Texture?>();
        var package = packages[name] = PackageKind.ReadLayouts(name, job);
        foreach (var picture in job.Files($"art/{name}", "*.svg"))
        {
            var written = File.GetLastWriteTimeUtc(Path.Join(content, picture));
            if (written <= since && known.TryGetValue(Path.GetFileNameWithoutExtension(picture), out var kept))
            {
                package.Pictures.Add(kept);
            }
            else if (Draw(picture, written, job) is { } fresh)
            {
                fresh.Layout.Sheet = firstNew + sheets.Count;
                package.Pictures.Add(fresh.Layout);
                sheets.Add(fresh.Texture);
            }
        }

        UIPackages.Add(
            LayoutFile.Open(LayoutFile.Write(package)),
            number => number < firstNew ? container!.Load<Texture>($"sheet{number}") : sheets[number - firstNew]);
    }

    /// <summary>A picture that is newer than the build gets a sheet of its own.</summary>
    private (LayoutPicture Layout, Texture? Texture)? Draw(string file, DateTime written, BakeJob job)
    {
        if (drawn.TryGetValue(file, out var before) && before.Written == written)
            return (before.Layout, before.Texture);

        try
        {
            var (layout, pixels) = PackageKind.Read(file, job);
            var texture = pixels.Bitmap == null ? null : Texture.Decode(PictureFile.Write(pixels.Bitmap), layout.Name);
            pixels.Dispose();
            drawn[file] = (written, layout, texture);
            return (layout, texture);
        }
        catch (ContentException mistake)
        {
            job.Report(mistake);
            return null;
        }
    }
}
