using System.Text.Json;

namespace Bake;

/// <summary>A finished container: the digest of the code that made it, the files that it was made from, and the assets in it.</summary>
internal sealed record BakedThing(string Name, string Code, Dictionary<string, string> Read, List<string> Assets, long Size, string Hash);

/// <summary>The result of the last build, so that the next one makes only what has changed.</summary>
internal sealed record BakeRecord(List<FileStamp> Files, List<BakedThing> Things)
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
