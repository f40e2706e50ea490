using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <param name="At">Seconds from the beginning of the record.</param>
internal readonly record struct SoundStart(double At, AudioClip Clip, float Volume);

/// <summary>
/// What the player hears while the game runs without a sound device. In the end it is written as `path.wav`, and as `path.txt` a line for each
/// sound: the second, its recording and its volume.
/// </summary>
/// <param name="path">Null to write nothing.</param>
internal sealed class SoundRecord(string? path = null) : IDisposable
{
    private readonly List<short> samples = [];
    private readonly List<SoundStart> starts = [];

    /// <summary>Left and right in turn.</summary>
    public ReadOnlySpan<short> Samples => CollectionsMarshal.AsSpan(samples);

    /// <summary>The effects that have begun.</summary>
    public IReadOnlyList<SoundStart> Starts => starts;

    /// <summary>Adds the next moment: left and right in turn, -1 to 1.</summary>
    public void Add(ReadOnlySpan<float> heard)
    {
        foreach (var sample in heard)
            samples.Add((short)(sample * short.MaxValue));
    }

    public void AddStart(AudioClip clip, float volume) => starts.Add(new SoundStart(samples.Count / 2.0 / AudioClip.Rate, clip, volume));

    public void Dispose()
    {
        if (path == null)
            return;

        File.WriteAllBytes(path + ".wav", WavFile.Of(Samples, 2));
        File.WriteAllLines(
            path + ".txt", starts.Select(static start => FormattableString.Invariant($"{start.At:0.00} {start.Clip.Name} {start.Volume:0.00}")));
    }
}
