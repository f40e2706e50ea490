using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>
/// What the player hears while the game runs without a sound device. In the end it is written as `path.wav`, and as `path.txt` a line for each
/// sound: the second, its recording and its volume.
/// </summary>
internal sealed class SoundRecord(string path) : IDisposable
{
    private readonly List<short> samples = [];
    private readonly List<string> starts = [];

    /// <summary>Adds the next moment: left and right in turn, -1 to 1.</summary>
    public void Add(ReadOnlySpan<float> heard)
    {
        foreach (var sample in heard)
            samples.Add((short)(sample * short.MaxValue));
    }

    public void AddStart(string id, float volume) =>
        starts.Add(FormattableString.Invariant($"{samples.Count / 2f / AudioClip.Rate:0.00} {id} {volume:0.00}"));

    public void Dispose()
    {
        File.WriteAllBytes(path + ".wav", WavFile.Of(CollectionsMarshal.AsSpan(samples), 2));
        File.WriteAllLines(path + ".txt", starts);
    }
}
