using SkiaSharp;

namespace Engine.UI.Texts;

/// <summary>
/// The fonts beside the program and the machine's: those of the game by file name and, for letters that they lack, any font that has them.
/// Player names come in every script.
/// </summary>
internal static class SystemFonts
{
    private static readonly Dictionary<string, string> Files = FindFiles();
    private static readonly Dictionary<int, FontFace?> Known = [];
    private static readonly List<FontFace> Opened = [];
    private static readonly Queue<string> Unopened =
        new(Files.Values.Where(IsPlain).OrderBy(Rank).ThenBy(path => path, StringComparer.Ordinal));

    /// <summary>A face of a collection such as "NotoSansCJK-Bold". Beside a game for other machines lies that face alone.</summary>
    public static FontFace? Open(string collection, int index)
    {
        if (Files.TryGetValue($"{collection}.otf", out var path))
            index = 0;
        else if (!Files.TryGetValue($"{collection}.ttc", out path))
            return null;

        return new FontFace(() => Read(path, index) ?? SKTypeface.Default);
    }

    /// <summary>The first of these families that the machine has.</summary>
    public static FontFace? OfFamily(string[] names, bool isBold)
    {
        foreach (var name in names)
        {
            if (SKFontManager.Default.MatchFamily(name, isBold ? SKFontStyle.Bold : SKFontStyle.Normal) is { } face)
                return new FontFace(face);
        }

        return null;
    }

    /// <summary>Any face that has this letter. Null if the machine has no such font; that is remembered.</summary>
    public static FontFace? FaceWith(int letter)
    {
        if (Known.TryGetValue(letter, out var face))
            return face;

        face = Opened.Find(opened => opened.GlyphOf(letter) != 0);
        if (face == null && SKFontManager.Default.MatchCharacter(letter) is { } match)
            face = new FontFace(match);

        // Without a font service, all font files are tried until one has the letter.
        while (face == null && Unopened.TryDequeue(out var path))
        {
            if (SKTypeface.FromFile(path) is not { } typeface)
                continue;

            var opened = new FontFace(typeface);
            Opened.Add(opened);
            if (opened.GlyphOf(letter) != 0)
                face = opened;
        }

        return Known[letter] = face;
    }

    /// <summary>
    /// The file is read piece by piece: opened by its path, it would take half its size of the memory. Windows maps such a file instead, while its
    /// pieces would be asked for one by one with each letter.
    /// </summary>
    private static SKTypeface? Read(string path, int index)
    {
        if (OperatingSystem.IsWindows())
            return SKTypeface.FromFile(path, index);

        return SKFileStream.OpenStream(path) is { } file ? SKTypeface.FromStream(file, index) : null;
    }

    private static bool IsPlain(string path)
    {
        string[] others = ["Bold", "Italic", "Oblique", "Light", "Thin", "Medium", "Black", "Condensed", "Mono"];
        return !others.Any(word => Path.GetFileName(path).Contains(word, StringComparison.OrdinalIgnoreCase));
    }

    private static int Rank(string path) =>
        path.Contains("Emoji", StringComparison.Ordinal) ? 0 : path.Contains("Regular", StringComparison.Ordinal) ? 1 : 2;

    private static Dictionary<string, string> FindFiles()
    {
        var files = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        string[] folders =
        [
            Path.Join(AppContext.BaseDirectory, "fonts"), "/usr/share/fonts", "/usr/local/share/fonts",
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/System/Library/Fonts", "/Library/Fonts",
        ];
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        foreach (var folder in folders)
        {
            if (folder.Length == 0 || !Directory.Exists(folder))
                continue;

            foreach (var path in Directory.EnumerateFiles(folder, "*", options))
            {
                if (Path.GetExtension(path).ToLowerInvariant() is ".ttf" or ".ttc" or ".otf")
                    files.TryAdd(Path.GetFileName(path), path);
            }
        }

        return files;
    }
}
