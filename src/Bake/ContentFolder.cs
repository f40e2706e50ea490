using System.Collections.Concurrent;
using System.IO.Enumeration;
using System.Security.Cryptography;
using System.Text;

namespace Bake;

/// <summary>
/// The folder of hand-written files. It keeps the digest of each file and reads it again only if size or time have changed.
/// </summary>
internal sealed class ContentFolder(string root, IEnumerable<FileStamp> known)
{
    private readonly Dictionary<string, FileStamp> before = known.ToDictionary(stamp => stamp.Path);
    private readonly ConcurrentDictionary<string, FileStamp?> now = new();
    private readonly ConcurrentDictionary<string, List<string>> below = new();

    public string Root => root;

    public IEnumerable<FileStamp> Stamps => now.Values.OfType<FileStamp>();

    /// <summary>Files below a folder, as paths with forward slashes from the root, in a fixed order.</summary>
    public List<string> Files(string folder, string pattern, bool deep = false) => below.GetOrAdd(folder, FilesBelow)
        .FindAll(file => FileSystemName.MatchesSimpleExpression(pattern, Path.GetFileName(file.AsSpan()), ignoreCase: false)
            && (deep || file.LastIndexOf('/') == folder.Length));

    /// <summary>The names of all sounds, such as "Hit", "BattleBGM" for one with several pieces, and "BattleBGM/TipsyFerry" for one of these.</summary>
    public IEnumerable<string> Sounds() =>
        Files("sounds", "*.json", deep: true).Select(file => file["sounds/".Length..^".json".Length]).Concat(Folders("sounds"));

    /// <summary>The names of all figures, such as "hero1".</summary>
    public IEnumerable<string> Figures() =>
        Files("skeletons", "*.skeleton.json", deep: true).Select(file => Path.GetFileName(file)[..^".skeleton.json".Length]);

    public List<string> Folders(string folder)
    {
        var path = Path.Join(root, folder);
        return Directory.Exists(path)
            ? Directory.EnumerateDirectories(path).Select(one => Path.GetFileName(one)).Order(StringComparer.Ordinal).ToList()
            : [];
    }

    /// <summary>
    /// Digest of a file's content; empty for a missing one. "folder/*.svg" gives the digest of the names of these files,
    /// "folder/**/*.svg" also of those further down, and "folder/" that of the names of its folders.
    /// </summary>
    public string DigestOf(string path)
    {
        if (path.EndsWith('/'))
            return Digest(Encoding.UTF8.GetBytes(string.Join('\n', Folders(path))));

        if (path.Contains('*'))
        {
            var deep = path.Contains("**");
            var folder = Path.GetDirectoryName(path.Replace("/**", ""))!;
            return Digest(Encoding.UTF8.GetBytes(string.Join('\n', Files(folder, Path.GetFileName(path), deep))));
        }

        return now.GetOrAdd(path, Stamp)?.Digest ?? "";
    }

    /// <summary>Source files beside the content: one, or with "Bake/Sounds/*.cs" all in that folder of `src` and below.</summary>
    public List<string> Code(string pattern) =>
        pattern.Contains('*') ? Files($"../src/{Path.GetDirectoryName(pattern)}", Path.GetFileName(pattern), deep: true) : [$"../src/{pattern}"];

    public string DigestOfCode(IEnumerable<string> patterns) =>
        Digest(Encoding.UTF8.GetBytes(string.Concat(patterns.SelectMany(Code).Select(DigestOf))));

    private List<string> FilesBelow(string folder)
    {
        var path = Path.Join(root, folder);
        return !Directory.Exists(path) ? [] : Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal)
            .ToList();
    }

    private FileStamp? Stamp(string path)
    {
        var file = new FileInfo(Path.Join(root, path));
        if (!file.Exists)
            return null;

        if (before.TryGetValue(path, out var old) && old.Size == file.Length && old.Written == file.LastWriteTimeUtc.Ticks)
            return old;

        return new FileStamp(path, file.Length, file.LastWriteTimeUtc.Ticks, Digest(File.ReadAllBytes(file.FullName)));
    }

    private static string Digest(byte[] bytes) => Convert.ToHexString(SHA256.HashData(bytes), 0, 12);
}

internal sealed record FileStamp(string Path, long Size, long Written, string Digest);
