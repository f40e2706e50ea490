using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>A recording in memory.</summary>
public sealed class AudioClip
{
    /// <summary>Moments per second that all recordings and the player work with.</summary>
    public const int Rate = 44100;

    private AudioClip(string name, int channels, short[] samples)
    {
        Name = name;
        Channels = channels;
        Samples = samples;
    }

    public string Name { get; }

    /// <summary>1, or 2 for left and right in turn.</summary>
    public int Channels { get; }

    /// <summary>Seconds.</summary>
    public float Length => FrameCount / (float)Rate;

    internal short[] Samples { get; }

    internal int FrameCount => Samples.Length / Channels;

    /// <summary>Reads a WAV file of 16 bits.</summary>
    /// <exception cref="InvalidDataException">It is broken, or of another kind.</exception>
    public static AudioClip Read(ReadOnlySpan<byte> wav, string name)
    {
        try
        {
            return new AudioClip(name, ReadChunks(wav, out var samples), samples);
        }
        catch (ArgumentOutOfRangeException)
        {
            throw new InvalidDataException("the sound is cut off");
        }
    }

    private static int ReadChunks(ReadOnlySpan<byte> wav, out short[] samples)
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
                samples = MemoryMarshal.Cast<byte, short>(chunk)[..(length / 2 / channels * channels)].ToArray();
                return channels;
            }

            at += 8 + length + (length & 1);
        }
    }
}
