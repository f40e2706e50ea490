using System.Text.Json;

namespace Engine.Sound;

/// <summary>A sound with its clips, of which one is chosen at random each time.</summary>
/// <param name="Leads">Whether all others, music too, are softer while it sounds.</param>
public sealed record AudioItem(AudioCategory Category, float Volume, string[] Clips, bool Leads = false);

/// <summary>All sounds of the game by id, as listed by the build.</summary>
public sealed class AudioCatalogue(Dictionary<string, AudioItem> items)
{
    /// <summary>The asset's name.</summary>
    public const string FileName = "Sounds.catalogue";

    public IReadOnlyDictionary<string, AudioItem> Items => items;

    /// <exception cref="ContentException">The catalogue is broken.</exception>
    public static AudioCatalogue Read(ReadOnlySpan<byte> json) => new(PlacedJson.Parse(json, FileName).Fields.ToDictionary(
        static item => item.Key,
        static item => new AudioItem(
            (AudioCategory)Field(item.Value, nameof(AudioItem.Category)).AsWhole(), Field(item.Value, nameof(AudioItem.Volume)).AsNumber(),
            [.. Field(item.Value, nameof(AudioItem.Clips)).Items.Select(static clip => clip.AsText())],
            item.Value[nameof(AudioItem.Leads)]?.AsBool() ?? false)));

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(items);

    private static PlacedJson Field(PlacedJson item, string name) => item[name] ?? throw item.Mistake($"there is no {name}");
}
