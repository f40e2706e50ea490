using System.Text.Json;

namespace Engine.Sound;

/// <summary>A sound that can be asked for. With several clips, one is drawn each time.</summary>
public sealed record AudioItem(AudioCategory Category, float Volume, string[] Clips);

/// <summary>All sounds of the game by id, as the build found them.</summary>
public sealed class AudioCatalogue(Dictionary<string, AudioItem> items)
{
    /// <summary>The name of its asset.</summary>
    public const string FileName = "Sounds.catalogue";

    public IReadOnlyDictionary<string, AudioItem> Items => items;

    public static AudioCatalogue Read(ReadOnlySpan<byte> json) =>
        new(JsonSerializer.Deserialize<Dictionary<string, AudioItem>>(json) ?? []);

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(items);
}
