using System.IO.Enumeration;
using System.Reflection;
using System.Reflection.Metadata;
using System.Security.Cryptography;
using System.Text;

namespace Bake;

/// <summary>The code that this program was compiled from. What a changed part of it has baked is baked anew.</summary>
internal static class BakingCode
{
    /// <summary>What takes part in baking everything.</summary>
    private static readonly string[] Shared =
        ["Bake/Baker.cs", "Bake/BakeJob.cs", "Bake/ContentFolder.cs", "Engine/PlacedJson.cs", "Engine/Assets/AssetFileWriter.cs"];

    /// <summary>The digests of all source files, by their paths below `src`.</summary>
    private static readonly Dictionary<string, string> Files = new[] { "Bake", "Engine", "Game" }.SelectMany(Read).ToDictionary();

    private static readonly string Libraries =
        string.Concat(Assembly.GetExecutingAssembly().GetReferencedAssemblies().Select(library => library.FullName));

    /// <param name="sources">Paths below `src`, with * for any part: "Bake/Sounds/*".</param>
    public static string DigestOf(IEnumerable<string> sources)
    {
        var digests = Shared.Concat(sources).SelectMany(FilesLike).Order();
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Libraries + string.Concat(digests))), 0, 12);
    }

    private static List<string> FilesLike(string source)
    {
        var found = Files.Where(file => FileSystemName.MatchesSimpleExpression(source, file.Key, ignoreCase: false)).ToList();
        return found.Count > 0 ? found.ConvertAll(file => file.Value) : throw new ArgumentException($"there is no source file '{source}'");
    }

    /// <summary>Reads what the compiler has left beside the program for debuggers: the name and digest of each file.</summary>
    private static IEnumerable<KeyValuePair<string, string>> Read(string project)
    {
        using var provider = MetadataReaderProvider.FromPortablePdbStream(File.OpenRead(Path.Join(AppContext.BaseDirectory, $"{project}.pdb")));
        var reader = provider.GetMetadataReader();
        foreach (var file in reader.Documents.Select(reader.GetDocument))
        {
            var path = reader.GetString(file.Name).Replace('\\', '/');
            if (!path.EndsWith(".g.cs")) // written by generators, for example for each layout
                yield return new(path[(path.LastIndexOf("/src/") + 5)..], Convert.ToHexString(reader.GetBlobBytes(file.Hash)));
        }
    }
}
