/*
 * Measures the game's own recordings and checks that every sound named in the content is in the
 * catalogue. Samples turns a clip into one row of numbers, WithoutBass takes away what small
 * speakers can't play, and Loudness gives the mean strength of the rest. The tests compare these
 * figures with limits, so a new recording that is too quiet, clipped or badly cut fails by name.
 */
using System.Text.RegularExpressions;
using Engine.Sound;

namespace Game.Tests.App;

public sealed class RecordingTests : GameTest
{
    private readonly AudioCatalogue catalogue = FileUtils.Instance.LoadFromFile<AudioCatalogue>(AudioCatalogue.FileName)!;

    [Fact]
    public void Recordings_begin_at_once_never_clip_and_are_heard_on_small_speakers()
    {
        // Faults are gathered and not asserted one by one, so a single run names every bad
        // recording.
        var faults = new List<string>();
        foreach (var (id, item) in catalogue.Items.Where(item => item.Value.Category == AudioCategory.SFX))
        {
            foreach (var name in item.Clips)
            {
                var sound = Samples(name);
                var peak = sound.Max(MathF.Abs);
                Judge(peak is > 0.5f and < 0.99f, name, $"the loudest sample is {peak:0.00}");
                // A notice waits for the end of the click that it answers.
                Judge(sound.Take(AudioClip.Rate / 20).Max(MathF.Abs) > 0.005f || id == "Notice", name, "it begins with silence");
                Judge(MathF.Abs(sound[0]) < 0.1f && MathF.Abs(sound[^1]) < 0.01f, name, "it begins or ends with a click");
                Judge(MathF.Abs(sound.Average()) < 0.005f, name, "it pushes the speaker aside");
                // The loss in decibels: at the limit of 12, about a quarter of the strength is
                // left, since 10^(-12/20) is 0.25.
                var lost = 20 * MathF.Log10(Loudness(sound) / Loudness(WithoutBass(sound)));
                Judge(lost < 12, name, $"without its bass it is {lost:0} dB softer");
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));

        void Judge(bool isGood, string name, string fault)
        {
            if (!isGood)
                faults.Add($"{name}: {fault}");
        }
    }

    [Fact]
    public void Music_goes_round_without_a_jump_and_each_piece_is_as_loud_as_the_others()
    {
        var loudness = new List<float>();
        foreach (var item in catalogue.Items.Values.Where(item => item is { Category: AudioCategory.Music, Clips.Length: 1 }))
        {
            var piece = Samples(item.Clips[0]);
            // The greatest step between neighbours in the first second is the measure for the step
            // from the last sample back to the first. A piece must be longer than one second, or
            // the index runs past its end.
            var steps = Enumerable.Range(1, AudioClip.Rate).Max(i => MathF.Abs(piece[i] - piece[i - 1]));
            Assert.True(MathF.Abs(piece[0] - piece[^1]) <= steps, $"{item.Clips[0]} jumps at its end");
            Assert.InRange(piece.Max(MathF.Abs), 0.5f, 0.99f);
            // The item's volume is part of the figure, so pieces are compared as they are played.
            loudness.Add(20 * MathF.Log10(Loudness(WithoutBass(piece)) * item.Volume));
        }

        Assert.InRange(loudness.Max() - loudness.Min(), 0, 3);
    }

    [Fact]
    public void Every_sound_that_screens_figures_and_tables_name_is_there()
    {
        var content = Path.Join(Folders.PackagedPath, "..", "..", "content");
        // Each alternative fills one group and leaves the other two empty, so joining the three
        // gives the name alone: "sfx": "ui/tap" yields ui/tap.
        var named = new Regex("""<sound [^>]*name="(\w+)|event\.sfx\.play", "(\w+)"|"(?:sfx|sound|music)": "([\w/]+)""");
        var missing = Directory.EnumerateFiles(content, "*.*", SearchOption.AllDirectories)
            .Where(file => file.EndsWith(".xml") || file.EndsWith(".json"))
            .SelectMany(file => named.Matches(File.ReadAllText(file)).Select(match => $"{match.Groups[1]}{match.Groups[2]}{match.Groups[3]}"))
            .Where(id => !catalogue.Items.ContainsKey(id));
        Assert.Empty(missing);
    }

    /// <summary>The mean of both sides, -1 to 1.</summary>
    private static float[] Samples(string clip)
    {
        var recording = FileUtils.Instance.LoadFromFile<AudioClip>(clip)!;
        var samples = new float[recording.FrameCount];
        for (var at = 0; at < samples.Length;)
        {
            // From may give less than the rest of the clip, so the outer loop asks again from the
            // frame it has reached.
            var part = recording.From(at);
            // Channels lie side by side, and each round takes one frame. With one channel the same
            // sample is added twice, so the divisor fits both cases: 16384 and 0 give 0.25, a lone
            // 16384 gives 0.5.
            for (; !part.IsEmpty; part = part[recording.Channels..])
                samples[at++] = (part[0] + part[recording.Channels - 1]) / 65536f;
        }

        return samples;
    }

    /// <summary>What a laptop's speaker leaves of a sound: little below 250 Hz.</summary>
    private static float[] WithoutBass(float[] sound)
    {
        const float keep = 0.965f;
        var heard = sound;
        // Each pass weakens the bass further, and begins with its own zeros for the last sample
        // and result. A constant 1 comes out as 0.965, then 0.931, and dies away. ConvertAll makes
        // a new array, so the caller's sound stays as it was.
        for (var pass = 0; pass < 2; pass++)
        {
            var (last, high) = (0f, 0f);
            heard = Array.ConvertAll(heard, sample =>
            {
                high = keep * (high + sample - last);
                last = sample;
                return high;
            });
        }

        return heard;
    }

    /// <summary>
    /// The root of the mean square: 0.6 and -0.8 give the root of 0.5, about 0.71. An empty sound
    /// gives NaN.
    /// </summary>
    private static float Loudness(float[] sound) => MathF.Sqrt(sound.Sum(sample => sample * sample) / sound.Length);
}
