using System.Text.Json;

namespace Bake;

/// <summary>A container that was made: from which files, and what the game finds in it.</summary>
internal sealed record BakedThing(string Name, int Version, Dictionary<string, string> Read, List<string> Assets, long Size, string Hash);

/// <summary>What the last run left behind, so that the next one makes only what has changed.</summary>
/// <param name="IndexVersion">Of the index that was written last, see <see cref="ContentIndex"/>.</param>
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
