using Engine.Sound;

namespace Bake.Sounds;

/// <summary>A stereo recording in memory, which grows as needed.</summary>
internal sealed class Wave
{
    public const int Rate = AudioClip.Rate;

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

    /// <summary>Finishes a loop: normalises its average loudness and compresses the highest peaks.</summary>
    public void FinishLoop()
    {
        AddAir(Left);
        AddAir(Right);
        Normalise(1.1f);
        for (var i = 0; i < Length; i++)
        {
            Left[i] = Press(Left[i]);
            Right[i] = Press(Right[i]);
        }

        static float Press(float sample) => MathF.Abs(sample) < 0.55f
            ? sample
            : MathF.CopySign(0.55f + 0.4f * MathF.Tanh((MathF.Abs(sample) - 0.55f) / 0.4f), sample);
    }

    /// <summary>Finishes a single sound: normalises its peak and cuts off the silence at the end.</summary>
    public void Finish()
    {
        Normalise(0.9f);
        var end = Length;
        while (end > 1 && MathF.Abs(Left[end - 1]) < 0.002f && MathF.Abs(Right[end - 1]) < 0.002f)
            end--;
        Cut(end);
        var fade = Math.Min(Length / 4, Rate / 50);
        for (var i = 1; i <= fade; i++)
        {
            Left[^i] *= i / (float)fade;
            Right[^i] *= i / (float)fade;
        }
    }

    /// <summary>As a WAV file; mono if both sides are equal.</summary>
    public byte[] ToWav()
    {
        var channels = Left.SequenceEqual(Right) ? 1 : 2;
        var size = Length * channels * 2;
        using var stream = new MemoryStream(44 + size);
        using var writer = new BinaryWriter(stream);
        writer.Write("RIFF"u8);
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(Rate);
        writer.Write(Rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        for (var i = 0; i < Length; i++)
        {
            writer.Write((short)(Left[i] * short.MaxValue));
            if (channels == 2)
                writer.Write((short)(Right[i] * short.MaxValue));
        }

        return stream.ToArray();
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
        Loudness = MathF.Sqrt(Left.Average(sample => sample * sample));
        for (var i = 0; i < Length; i++)
        {
            Left[i] *= height / peak;
            Right[i] *= height / peak;
        }
    }

    private void Cut(int length)
    {
        Left.RemoveRange(length, Length - length);
        Right.RemoveRange(length, Right.Count - length);
    }
}
