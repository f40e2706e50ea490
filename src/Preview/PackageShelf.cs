/*
 * Registers packages with UIPackages from their sources, taking pictures from the baked file where
 * their digest still matches the build record and drawing the others. Each load reads the named
 * packages first and then checks their links against all packages held so far. Baked files and
 * drawn pictures are kept between loads, so that saving one file costs little. Load everything
 * once before loading by name, or links into packages not yet read have nothing to be checked
 * against.
 */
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
/// have changed since the last build.
/// </summary>
internal sealed class PackageShelf(string root)
{
    private readonly string content = Path.Join(root, "content");
    private readonly BakeRecord record = BakeRecord.Load(Path.Join(root, "baked", "record.json"));
    private readonly Dictionary<string, LayoutPackage> packages = [];
    /// <summary>
    /// Null stands for a package without a baked file, so the disk is asked only once for each.
    /// </summary>
    private readonly Dictionary<string, AssetFile?> built = [];
    private readonly Dictionary<string, (string Digest, LayoutPicture Layout, byte[]? File)> drawn = [];

    /// <summary>What is wrong in the packages that were read last.</summary>
    public IReadOnlyList<ContentException> Mistakes { get; private set; } = [];

    public void Load()
    {
        // This folder only lists the names, so it needs no record.
        var folder = new ContentFolder(content, []);
        Load(folder.Folders("ui").Union(folder.Folders("art")).ToList());
    }

    public void Load(IReadOnlyList<string> names)
    {
        var folder = new ContentFolder(content, record.Files);
        var job = new BakeJob(folder);
        foreach (var name in names)
            Load(name, folder, job);

        var pictures = packages.Values.SelectMany(package => package.Pictures, (package, picture) => $"ui://{package.Name}/{picture.Name}");
        var links = new LayoutLinks(packages.Values, pictures.ToHashSet());
        var problems = new List<LayoutProblem>();
        // A second pass, because a link may lead to a package that comes later in the names.
        foreach (var name in names)
            packages[name].Items.ForEach(item => links.Check(item, problems));
        Mistakes = job.Mistakes.Concat(problems.Select(problem => new ContentException(problem.File, problem.Line, problem.Text))).ToList();
    }

    private void Load(string name, ContentFolder folder, BakeJob job)
    {
        var file = Path.Join(root, "baked", "content", ContentIndex.FileOf($"ui/{name}"));
        if (!built.TryGetValue(name, out var container))
            built[name] = container = File.Exists(file) ? AssetFile.Open(file) : null;

        var known = container?.LoadAll<LayoutFile>()[0].Pictures.ToDictionary(picture => picture.Name) ?? [];
        var digests = record.Things.Find(thing => thing.Name == $"ui/{name}")?.Read;
        // Drawn pictures are numbered after the baked sheets: if those in use end at 2, this is 3;
        // without any it is 0.
        var firstNew = known.Values.Select(picture => picture.Sheet + 1).DefaultIfEmpty().Max();
        var sheets = new List<byte[]?>();
        var package = packages[name] = PackageKind.ReadLayouts(name, job);
        foreach (var picture in PackageKind.Pictures(name, job))
        {
            var digest = folder.DigestOf(picture);
            if (digest == digests?.GetValueOrDefault(picture) && known.TryGetValue(Path.GetFileNameWithoutExtension(picture), out var kept))
            {
                package.Pictures.Add(kept);
            }
            else if (Draw(picture, digest, job) is { } fresh)
            {
                // Set on every load, even for a picture drawn earlier, because the number depends
                // on how many changed pictures came before it. With firstNew 3, the second one
                // gets 4 and is found at sheets[1].
                fresh.Layout.Sheet = firstNew + sheets.Count;
                package.Pictures.Add(fresh.Layout);
                // A null file is added too, to keep the index in step with the sheet number.
                sheets.Add(fresh.File);
            }
        }

        // Without a container firstNew is 0, so the baked branch, which relies on it, is not
        // reached.
        UIPackages.Add(
            LayoutFile.Open(LayoutFile.Write(package)),
            number => number < firstNew ? container!.Load<Texture>($"sheet{number}")
                : sheets[number - firstNew] is { } file ? Texture.Decode(file, $"sheet{number} of {name}") : null);
    }

    /// <summary>A picture that is newer than the build gets a sheet of its own.</summary>
    private (LayoutPicture Layout, byte[]? File)? Draw(string picture, string digest, BakeJob job)
    {
        if (drawn.TryGetValue(picture, out var before) && before.Digest == digest)
            return (before.Layout, before.File);

        try
        {
            var (layout, pixels) = PackageKind.Read(picture, job);
            var file = pixels.Bitmap == null ? null : SheetFile.Write(pixels.Bitmap);
            pixels.Dispose();
            // Stored only on success: a picture that fails is read again at the next load, and its
            // mistake reported again.
            drawn[picture] = (digest, layout, file);
            return (layout, file);
        }
        catch (ContentException mistake)
        {
            job.Report(mistake);
            return null;
        }
    }
}
