using System.Collections.Concurrent;
using Engine;
using Engine.Assets;
using Game.App;

namespace Bake;

/// <summary>
/// Turns `content/` into `baked/`: a container for each thing, and the index by which the game finds them. Makes only what has
/// changed since the last build.
/// </summary>
internal sealed class Baker(string contentFolder, string bakedFolder, IReadOnlyList<IContentKind> kinds)
{
    /// <summary>What takes part in baking everything. New libraries may draw differently.</summary>
    internal static readonly string[] SharedCode =
    [
        "Bake/Baker.cs", "Bake/BakeJob.cs", "Bake/ContentFolder.cs", "Engine/PlacedJson.cs", "Engine/Assets/AssetFileWriter.cs",
        "../Directory.Packages.props",
    ];

    private readonly string shipped = Path.Join(bakedFolder, "content");
    private readonly ConcurrentBag<BakedThing> things = [];
    private readonly ConcurrentBag<ContentException> mistakes = [];
    private int made;

    /// <summary>Number of containers that this run had to make.</summary>
    public int Made => made;

    public int Things => things.Count;

    /// <returns>All mistakes in the content, by file and line.</returns>
    public IReadOnlyList<ContentException> Run()
    {
        Directory.CreateDirectory(shipped);
        using var turn = WaitForTurn();
        var recordFile = Path.Join(bakedFolder, "record.json");
        var record = BakeRecord.Load(recordFile);
        var content = new ContentFolder(contentFolder, record.Files);
        var before = record.Things.ToDictionary(thing => thing.Name);
        var codes = kinds.ToDictionary(kind => kind, kind => content.DigestOfCode([.. SharedCode, .. kind.Code]));
        var wanted = kinds.SelectMany(kind => kind.Things(content), (kind, name) => (kind, name)).ToList();
        Parallel.ForEach(wanted, thing => Make(thing.kind, codes[thing.kind], thing.name, content, before.GetValueOrDefault(thing.name)));

        var sorted = things.OrderBy(thing => thing.Name, StringComparer.Ordinal).ToList();
        FindDoubles(sorted);
        foreach (var name in before.Keys.Except(sorted.Select(thing => thing.Name)))
            File.Delete(PathOf(name));
        ContentIndex.Write(sorted, shipped);
        new BakeRecord(content.Stamps.ToList(), sorted).Save(recordFile);

        return mistakes.DistinctBy(mistake => mistake.Message)
            .OrderBy(mistake => mistake.File, StringComparer.Ordinal).ThenBy(mistake => mistake.Line).ToList();
    }

    private void Make(IContentKind kind, string code, string name, ContentFolder content, BakedThing? before)
    {
        if (before?.Code == code && File.Exists(PathOf(name))
            && before.Read.All(file => content.DigestOf(file.Key) == file.Value))
        {
            things.Add(before);
            return;
        }

        Interlocked.Increment(ref made);
        var job = new BakeJob(content);
        try
        {
            kind.Make(name, job);
        }
        catch (ContentException mistake)
        {
            job.Report(mistake);
        }

        // A container with mistakes counts as not made, so that the next run reports them again.
        foreach (var mistake in job.Mistakes)
            mistakes.Add(mistake);
        if (job.Mistakes.Count == 0)
            things.Add(Save(code, name, job));
    }

    private BakedThing Save(string code, string name, BakeJob job)
    {
        var container = new AssetFileWriter();
        foreach (var asset in job.Assets)
            container.Add(asset.Name, asset.Kind, asset.Bytes);
        var path = PathOf(name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        container.Save(path);
        var bytes = File.ReadAllBytes(path);
        var names = job.Assets.Where(asset => asset.IsListed).Select(asset => asset.Name).ToList();
        return new BakedThing(name, code, new Dictionary<string, string>(job.Read), names, bytes.Length, HashUtility.BytesMD5(bytes));
    }

    /// <summary>The game finds assets by their bare names, so each name may exist only once.</summary>
    private void FindDoubles(List<BakedThing> sorted)
    {
        var owners = new Dictionary<string, BakedThing>();
        foreach (var thing in sorted)
        {
            foreach (var asset in thing.Assets)
            {
                if (!owners.TryAdd(asset, thing))
                    mistakes.Add(new ContentException(
                        thing.Read.Keys.First(), 1, $"'{asset}' is made twice: for {owners[asset].Name} and for {thing.Name}"));
            }
        }
    }

    private string PathOf(string thing) => Path.Join(shipped, ContentIndex.FileOf(thing));

    /// <summary>Several projects may be built at the same time: the first build does the work, the others wait and find it done.</summary>
    private FileStream WaitForTurn()
    {
        while (true)
        {
            try
            {
                return new FileStream(Path.Join(bakedFolder, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException held) when (DiskTroubles.Of(held) == DiskTrouble.InUse)
            {
                Thread.Sleep(100);
            }
        }
    }
}
