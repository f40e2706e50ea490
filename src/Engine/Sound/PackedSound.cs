using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Engine.Sound;

/// <summary>
/// Sounds at a quarter of their size. Each sample is predicted from the two before it, and four bits tell how far off that was. The noise of it
/// lies 40 dB below the sound. Pages can be unpacked by themselves, so that the player reads music one after the other.
/// Opus needs a quarter of that room. But its library for .NET leaves 87 MB of garbage for a minute of music, so that it would be collected three
/// times a second while the hero fights, and takes 210 ms of processor time for that minute instead of 21.
/// </summary>
public static class PackedSound
{
    /// <summary>Bytes of a page when it is unpacked: three seconds of stereo.</summary>
    internal const int Page = 512 << 10;

    /// <summary>Mark, channels and number of samples of each.</summary>
    private const int Header = 12;

    /// <summary>Samples that share a scale and a prediction, which take the first byte of their group.</summary>
    private const int Group = 32;

    private const int GroupBytes = 1 + Group / 2;

    /// <summary>The two samples before a page.</summary>
    private const int Start = 2 * sizeof(short);

    /// <summary>Samples on both sides of a group whose loudness hides its noise: three thousandths of a second.</summary>
    private const int Around = 128;

    /// <summary>How much softer the noise is than what hides it, 40 dB.</summary>
    private const double Hidden = 1e-4;

    /// <summary>Shares of the last sample and the one before it, in 64ths: for noise, for deep and for high tones.</summary>
    private static readonly (int Last, int Before)[] Predictions = [(0, 0), (60, 0), (115, -52), (98, -55), (122, -60)];

    /// <summary>About how many bits an archive needs for a number from 0 to 8.</summary>
    private static readonly double[] BitsOf = [.. Enumerable.Range(1, 9).Select(static number => Math.Log2(number))];

    private static ReadOnlySpan<byte> Mark => "TPS1"u8;

    /// <param name="samples">For stereo, left and right in turn.</param>
    /// <param name="channels">1 or 2</param>
    public static byte[] Pack(short[] samples, int channels)
    {
        var pages = samples.Chunk(Page / sizeof(short)).ToArray();
        var packed = new byte[pages.Length][];
        Parallel.For(0, pages.Length, i => packed[i] = PackPage(pages[i], channels, i == 0 ? [] : pages[i - 1].AsSpan(^(2 * channels)..)));
        var head = new byte[Header];
        Mark.CopyTo(head);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(4), channels);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(8), samples.Length / channels);
        return [.. head, .. packed.SelectMany(static page => page)];
    }

    /// <returns>Whether it is a packed sound.</returns>
    internal static bool ReadHeader(ReadOnlySpan<byte> file, out int channels, out int frames)
    {
        (channels, frames) = (0, 0);
        if (file.Length < Header || !file.StartsWith(Mark))
            return false;

        channels = BinaryPrimitives.ReadInt32LittleEndian(file[4..]);
        frames = BinaryPrimitives.ReadInt32LittleEndian(file[8..]);
        return channels is 1 or 2 && frames >= 0;
    }

    /// <summary>Bytes of the whole file.</summary>
    internal static int LengthOf(int frames, int channels)
    {
        var length = frames * channels * sizeof(short);
        return PlaceOf(length, channels) + (length % Page == 0 ? 0 : PackedLength(length % Page, channels));
    }

    /// <summary>Where a page begins in the file, by its place in the unpacked sound.</summary>
    internal static int PlaceOf(int place, int channels) => Header + place / Page * PackedLength(Page, channels);

    /// <summary>Bytes of a page in the file, by its unpacked bytes.</summary>
    internal static int PackedLength(int length, int channels) => channels * (Start + Groups(length / sizeof(short) / channels) * GroupBytes);

    internal static void UnpackPage(ReadOnlySpan<byte> packed, Span<byte> page, int channels)
    {
        var samples = MemoryMarshal.Cast<byte, short>(page);
        var part = packed.Length / channels;
        for (var channel = 0; channel < channels; channel++)
        {
            var source = packed.Slice(channel * part, part);
            int last = BinaryPrimitives.ReadInt16LittleEndian(source);
            int before = BinaryPrimitives.ReadInt16LittleEndian(source[2..]);
            source = source[Start..];
            for (int i = 0, at = channel; at < samples.Length; i++, at += channels)
            {
                var group = source[(i / Group * GroupBytes)..];
                var nibble = group[1 + i % Group / 2] >> i % 2 * 4 & 15;
                samples[at] = Next(group[0], (nibble ^ 8) - 8, ref last, ref before);
            }
        }
    }

    private static int Groups(int frames) => (frames + Group - 1) / Group;

    /// <summary>The next sample, from the group's first byte and the four bits of the sample, -8 to 7.</summary>
    private static short Next(int style, int off, ref int last, ref int before)
    {
        var sample = (short)Math.Clamp(Predict(style, last, before) + (off << (style & 15)), short.MinValue, short.MaxValue);
        (last, before) = (sample, last);
        return sample;
    }

    private static int Predict(int style, int last, int before)
    {
        var (a, b) = Predictions[style >> 4];
        return a * last + b * before + 32 >> 6;
    }

    /// <param name="earlier">The last two moments of the page before.</param>
    private static byte[] PackPage(short[] page, int channels, ReadOnlySpan<short> earlier)
    {
        var frames = page.Length / channels;
        var packed = new byte[PackedLength(page.Length * sizeof(short), channels)];
        var part = packed.Length / channels;
        Span<short> group = stackalloc short[Group];
        for (var channel = 0; channel < channels; channel++)
        {
            var target = packed.AsSpan(channel * part, part);
            int last = earlier.IsEmpty ? 0 : earlier[channels + channel];
            int before = earlier.IsEmpty ? 0 : earlier[channel];
            BinaryPrimitives.WriteInt16LittleEndian(target, (short)last);
            BinaryPrimitives.WriteInt16LittleEndian(target[2..], (short)before);
            target = target[Start..];
            for (var start = 0; start < frames; start += Group, target = target[GroupBytes..])
            {
                for (var i = 0; i < Group; i++)
                    group[i] = page[Math.Min(start + i, frames - 1) * channels + channel];
                PackGroup(group, HiddenNoise(start, channel), target, ref last, ref before);
            }
        }

        return packed;

        double HiddenNoise(int start, int channel)
        {
            var (from, to) = (Math.Max(0, start - Around), Math.Min(frames, start + Group + Around));
            var power = 0.0;
            for (var i = from; i < to; i++)
                power += page[i * channels + channel] * page[i * channels + channel];
            return Group * Math.Max(1, Hidden * power / (to - from));
        }
    }

    /// <summary>
    /// Tries every prediction with several scales. Of those whose noise is hidden it keeps the one with the smallest numbers, which an archive packs
    /// best; else the one with the least noise.
    /// </summary>
    private static void PackGroup(ReadOnlySpan<short> group, double hiddenNoise, Span<byte> target, ref int last, ref int before)
    {
        const double Audible = 1e3; // more than the bits of any group
        var least = double.MaxValue;
        var (bestLast, bestBefore) = (last, before);
        Span<byte> attempt = stackalloc byte[GroupBytes];
        for (var prediction = 0; prediction < Predictions.Length; prediction++)
        {
            var scale = FinestScale(group, prediction << 4, last, before);
            for (var tried = Math.Max(0, scale - 1); tried <= Math.Min(15, scale + 3); tried++)
            {
                var (one, two) = (last, before);
                var style = prediction << 4 | tried;
                var (error, bits) = (0.0, 0.0);
                attempt.Clear();
                attempt[0] = (byte)style;
                for (var i = 0; i < Group; i++)
                {
                    var distance = group[i] - Predict(style, one, two);
                    var off = Math.Clamp(distance + (1 << tried >> 1) >> tried, -8, 7);
                    attempt[1 + i / 2] |= (byte)((off & 15) << i % 2 * 4);
                    double miss = group[i] - Next(style, off, ref one, ref two);
                    error += miss * miss;
                    bits += BitsOf[Math.Abs(off)];
                }

                var loss = error <= hiddenNoise ? bits : Audible + error;
                if (loss >= least)
                    continue;

                (least, bestLast, bestBefore) = (loss, one, two);
                attempt.CopyTo(target);
            }
        }

        (last, before) = (bestLast, bestBefore);
    }

    private static int FinestScale(ReadOnlySpan<short> group, int style, int last, int before)
    {
        var farthest = 0;
        foreach (var sample in group)
        {
            farthest = Math.Max(farthest, Math.Abs(sample - Predict(style, last, before)));
            (last, before) = (sample, last);
        }

        var scale = 0;
        while (scale < 12 && farthest > 7 << scale)
            scale++;
        return scale;
    }
}
