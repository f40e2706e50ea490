/*
 * Builds a complete WAV file in memory: a fixed header, written field by field in file order, then
 * the samples as raw bytes.
 */
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>Writes recordings as `AudioClip` reads them: 16 bits, 44100 Hz.</summary>
public static class WavFile
{
    private const int Header = 44;

    /// <param name="samples">For stereo, left and right in turn.</param>
    /// <param name="channels">1 or 2</param>
    public static byte[] Of(ReadOnlySpan<short> samples, int channels)
    {
        var size = samples.Length * sizeof(short);
        var bytes = new byte[Header + size];
        // The stream wraps the array itself, so each write lands in the returned bytes.
        using var writer = new BinaryWriter(new MemoryStream(bytes));
        writer.Write("RIFF"u8);
        // Counts what follows this field: 36 bytes of header plus the samples.
        writer.Write(Header - 8 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(AudioClip.Rate);
        // Bytes per second: 44100 * 2 * 2 = 176400 for stereo.
        writer.Write(AudioClip.Rate * channels * sizeof(short));
        writer.Write((short)(channels * sizeof(short)));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(size);
        MemoryMarshal.AsBytes(samples).CopyTo(bytes.AsSpan(Header));
        return bytes;
    }
}
