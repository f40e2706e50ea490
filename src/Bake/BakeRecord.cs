using System.Text.Json;

namespace Bake;

/// <summary>A finished container: the files that it was made from, and the assets in it.</summary>
internal sealed record BakedThing(string Name, int Version, Dictionary<string, string> Read, List<string> Assets, long Size, string Hash);

/// <summary>The result of the last build, so that the next one makes only what has changed.</summary>
/// <param name="IndexVersion">Version of the last written index, see <see cref="ContentIndex"/>.</param>
internal sealed record BakeRecord(List<FileStamp> Files, List<BakedThing> Things, int IndexVersion = 0, int ContentVersion = 0)
{
    public static BakeRecord Load(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            return JsonSerializer.Deserialize<BakeRecord>(file) ?? new BakeRecord([], []);
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            return new BakeRecord([], []); // a lost record costs time, nothing else
        }
    }

    public void Save(string path)
    {
        File.WriteAllBytes(path + ".new", JsonSerializer.SerializeToUtf8Bytes(this));
        File.Move(path + ".new", path, overwrite: true);
    }
}
