using Engine.Sound;

namespace Bake.Sounds;

/// <summary>A stereo recording in memory, which grows as needed.</summary>
internal sealed class Wave
{
    public const int Rate = AudioClip.Rate;

    /// <summary>Average height of the samples of a loop, 20 dB below full height.</summary>
    private const float LoopLoudness = 0.1f;

    /// <summary>45 dB below the loudest moment.</summary>
    private const float Faintest = 0.005f;

    public List<float> Left { get; } = [];

    public List<float> Right { get; } = [];

    public int Length => Left.Count;

    /// <summary>Loudness before normalising, for balancing players and layers.</summary>
    public float Loudness { get; private set; }

    /// <param name="pan">-1 left to 1 right.</param>
    public void Add(ReadOnlySpan<float> sound, double start, double volume, double pan)
    {
        var from = (int)(start * Rate);
        Extend(from + sound.Length);
        var angle = (pan + 1) * Math.PI / 4;
        var (right, left) = ((float)(Math.Sin(angle) * volume), (float)(Math.Cos(angle) * volume));
        for (var i = 0; i < sound.Length; i++)
        {
            Left[from + i] += sound[i] * left;
            Right[from + i] += sound[i] * right;
        }
    }

    public void Extend(int length)
    {
        var silence = new float[Math.Max(0, length - Length)];
        Left.AddRange(silence);
        Right.AddRange(silence);
    }

    /// <summary>Adds what rings after the end to the beginning, so that the loop has no gap.</summary>
    public void CloseLoop(double seconds)
    {
        var end = (int)(seconds * Rate);
        Extend(end);
        for (var i = end; i < Length; i++)
        {
            Left[i % end] += Left[i];
            Right[i % end] += Right[i];
        }

        Cut(end);
    }

    /// <summary>Finishes a loop: all come out equally loud, with their highest peaks compressed.</summary>
    public void FinishLoop()
    {
        AddAir(Left);
        AddAir(Right);
        Loudness = LoudnessOfAll();
        Multiply(LoopLoudness / Loudness);
        for (var i = 0; i < Length; i++)
        {
            Left[i] = Press(Left[i]);
            Right[i] = Press(Right[i]);
        }

        static float Press(float sample) => MathF.Abs(sample) < 0.55f
            ? sample
            : MathF.CopySign(0.55f + 0.4f * MathF.Tanh((MathF.Abs(sample) - 0.55f) / 0.4f), sample);
    }

    /// <summary>Makes both sides equal, which halves the file and its memory.</summary>
    public void Narrow()
    {
        for (var i = 0; i < Length; i++)
            Left[i] = Right[i] = (Left[i] + Right[i]) / 2;
    }

    /// <summary>Finishes a single sound: normalises its peak and cuts off the end that nobody hears.</summary>
    public void Finish()
    {
        Normalise(0.9f);
        var end = Length;
        while (end > 1 && MathF.Abs(Left[end - 1]) < Faintest && MathF.Abs(Right[end - 1]) < Faintest)
            end--;
        Cut(end);
        var fade = Math.Min(Length / 4, Rate / 12);
        for (var i = 1; i <= fade; i++)
        {
            Left[^i] *= i / (float)fade;
            Right[^i] *= i / (float)fade;
        }
    }

    /// <summary>As a WAV file; mono if both sides are equal.</summary>
    public byte[] ToWav() => WavFile.Of(Samples(out var channels), channels);

    /// <summary>The same at a quarter of the size, for the game.</summary>
    public byte[] ToPacked() => PackedSound.Pack(Samples(out var channels), channels);

    private short[] Samples(out int channels)
    {
        channels = Left.SequenceEqual(Right) ? 1 : 2;
        var samples = new short[Length * channels];
        for (var i = 0; i < Length; i++)
        {
            samples[i * channels] = (short)(Left[i] * short.MaxValue);
            if (channels == 2)
                samples[i * 2 + 1] = (short)(Right[i] * short.MaxValue);
        }

        return samples;
    }

    /// <summary>Raises what lies above 2500 Hz by two decibels: together, the instruments sound duller than each by itself.</summary>
    private static void AddAir(List<float> side)
    {
        var air = new Filter(2500);
        for (var i = -Math.Min(side.Count, Rate / 10); i < side.Count; i++) // the end first, which goes on into the beginning
        {
            air.Feed(side[i < 0 ? side.Count + i : i]);
            if (i >= 0)
                side[i] += (float)(0.3 * air.High);
        }
    }

    private void Normalise(float height)
    {
        var peak = 1e-6f;
        for (var i = 0; i < Length; i++)
            peak = Math.Max(peak, Math.Max(MathF.Abs(Left[i]), MathF.Abs(Right[i])));
        Loudness = LoudnessOfAll();
        Multiply(height / peak);
    }

    private float LoudnessOfAll()
    {
        var (left, right) = (Left.Average(static sample => sample * sample), Right.Average(static sample => sample * sample));
        return MathF.Sqrt(Math.Max(1e-12f, (left + right) / 2));
    }

    private void Multiply(float factor)
    {
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= factor;
            Right[i] *= factor;
        }
    }

    private void Cut(int length)
    {
        Left.RemoveRange(length, Length - length);
        Right.RemoveRange(length, Right.Count - length);
    }
}
