using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>A recording in memory.</summary>
public sealed class AudioClip
{
    /// <summary>Moments per second that all recordings and the player work with.</summary>
    public const int Rate = 44100;

    private readonly ReadOnlyMemory<byte> samples;

    private AudioClip(string name, int channels, ReadOnlyMemory<byte> samples)
    {
        Name = name;
        Channels = channels;
        this.samples = samples;
    }

    public string Name { get; }

    /// <summary>1, or 2 for left and right in turn.</summary>
    public int Channels { get; }

    /// <summary>Seconds.</summary>
    public float Length => FrameCount / (float)Rate;

    internal ReadOnlySpan<short> Samples => MemoryMarshal.Cast<byte, short>(samples.Span);

    internal int FrameCount => samples.Length / sizeof(short) / Channels;

    /// <summary>Reads a WAV file of 16 bits, and keeps it: a copy of the music would take 20 MB.</summary>
    /// <exception cref="InvalidDataException">It is broken, or of another kind.</exception>
    public static AudioClip Read(byte[] wav, string name)
    {
        try
        {
            return new AudioClip(name, ReadChunks(wav, out var samples), wav.AsMemory(samples));
        }
        catch (ArgumentOutOfRangeException)
        {
            throw new InvalidDataException("the sound is cut off");
        }
    }

    private static int ReadChunks(ReadOnlySpan<byte> wav, out Range samples)
    {
        if (!wav.StartsWith("RIFF"u8) || !wav[8..].StartsWith("WAVE"u8))
            throw new InvalidDataException("it is no WAV file");

        var channels = 0;
        for (var at = 12; ;)
        {
            var length = BinaryPrimitives.ReadInt32LittleEndian(wav[(at + 4)..]);
            var chunk = wav.Slice(at + 8, length);
            if (wav[at..].StartsWith("fmt "u8))
            {
                channels = BinaryPrimitives.ReadInt16LittleEndian(chunk[2..]);
                var rate = BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]);
                var bits = BinaryPrimitives.ReadInt16LittleEndian(chunk[14..]);
                if (chunk[0] != 1 || channels is not (1 or 2) || rate != Rate || bits != 16)
                    throw new InvalidDataException(
                        $"it has {channels} channels, {rate} Hz and {bits} bits in place of 1 or 2, {Rate} and 16");
            }
            else if (wav[at..].StartsWith("data"u8) && channels > 0)
            {
                samples = (at + 8)..(at + 8 + length / 2 / channels * channels * sizeof(short));
                return channels;
            }

            at += 8 + length + (length & 1);
        }
    }
}
