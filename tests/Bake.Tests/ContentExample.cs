using System.Text.RegularExpressions;

namespace Bake.Tests;

/// <summary>A content folder for one test.</summary>
public sealed class ContentExample : IDisposable
{
    public string Root { get; } = Directory.CreateTempSubdirectory("bake-").FullName;

    internal BakeJob Job() => new(new ContentFolder(Path.Join(Root, "content"), []));

    public ContentExample With(string path, string text)
    {
        var file = Path.Join(Root, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
        return this;
    }

    /// <summary>
    /// Adds the example files of a page in docs/, which follow a file's name: "`lantern.svg`: ..." and then its text.
    /// </summary>
    public ContentExample WithFilesOf(string page, string folder)
    {
        var text = File.ReadAllText(Path.Join(RepositoryRoot(), "docs", page));
        foreach (Match file in Regex.Matches(text, @"^`([\w.]+)`[^\n]*:[^\n]*\n\n```\w+\n(.*?)```", RegexOptions.Singleline | RegexOptions.Multiline))
            With($"{folder}/{file.Groups[1].Value}", file.Groups[2].Value);
        return this;
    }

    public void Dispose() => Directory.Delete(Root, recursive: true);

    public static string RepositoryRoot()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Join(folder, "Game.slnx")))
            folder = Path.GetDirectoryName(folder)!;
        return folder;
    }
}
