using System.Buffers.Binary;
using System.IO.Compression;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// The file form of the game's own pictures, which keeps every pixel as it was drawn. Most of them repeat the one to their left or the one above,
/// so only the others are written, and Brotli packs what is left. 144 of our pictures take 8.2 MB so, 13.1 as lossless WebP and 16.9 as PNG, and all
/// are read in 0.2 s of processor time instead of 0.7: that is why no library's form serves here.
/// </summary>
internal static class PackedPicture
{
    /// <summary>Mark, width, height, number of single pixels, bytes of the runs.</summary>
    private const int Header = 20;

    /// <summary>More pixels across or down than any picture has.</summary>
    private const int Largest = 1 << 14;

    /// <summary>The next better one would save 3 % of the room, and the first build packs all pictures twice as long.</summary>
    private const int Quality = 10;

    private static ReadOnlySpan<byte> Mark => "TPP1"u8;

    public static byte[] Pack(SKBitmap picture)
    {
        var width = picture.Width;
        using var copy = picture.Copy(PictureFile.Colors);
        var pixels = MemoryMarshal.Cast<byte, uint>(copy.GetPixelSpan());
        var singles = new List<uint>();
        var runs = new List<byte>();
        var (at, last) = (0, 0);
        while (at < pixels.Length)
        {
            var left = at == 0 ? 0 : RunLength(pixels, at, 1);
            var above = at < width ? 0 : RunLength(pixels, at, width);
            var run = Math.Max(left, above);
            if (run == 0 || run == 1 && at > last) // to break off single pixels for one more costs more than that pixel
            {
                singles.Add(pixels[at++]);
                continue;
            }

            WriteNumber(runs, at - last);
            WriteNumber(runs, run << 1 | (above >= left ? 1 : 0));
            last = at += run;
        }

        if (at > last)
            WriteNumber(runs, at - last);

        byte[] content = [.. MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(singles)), .. runs];
        var file = new byte[Header + BrotliEncoder.GetMaxCompressedLength(content.Length)];
        Mark.CopyTo(file);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(4), width);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(8), picture.Height);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(12), singles.Count);
        BinaryPrimitives.WriteInt32LittleEndian(file.AsSpan(16), runs.Count);
        return BrotliEncoder.TryCompress(content, file.AsSpan(Header), out var length, Quality, window: 24)
            ? file[..(Header + length)]
            : throw new InvalidOperationException($"no room to write a picture of {width} x {picture.Height}");
    }

    /// <returns>Null if it is no packed picture.</returns>
    public static SKSizeI? SizeOf(ReadOnlySpan<byte> file)
    {
        if (file.Length < Header || !file.StartsWith(Mark))
            return null;

        var (width, height) = (Number(file, 4), Number(file, 8));
        return width is > 0 and <= Largest && height is > 0 and <= Largest ? new SKSizeI(width, height) : null;
    }

    /// <returns>False if the file is broken.</returns>
    public static unsafe bool Unpack(ReadOnlySpan<byte> file, Span<uint> pixels)
    {
        var (width, singleBytes, runBytes) = (Number(file, 4), (long)Number(file, 12) * sizeof(uint), Number(file, 16));
        // Each pixel takes one single, or at most two numbers of five bytes.
        if (singleBytes < 0 || singleBytes > pixels.Length * (long)sizeof(uint) || runBytes < 0 || runBytes > pixels.Length * 10L)
            return false;

        using var borrowed = new BorrowedMemory(singleBytes + runBytes);
        var content = new Span<byte>((void*)borrowed.Address, (int)(singleBytes + runBytes));
        if (!BrotliDecoder.TryDecompress(file[Header..], content, out var length) || length != content.Length)
            return false;

        try
        {
            Fill(pixels, width, MemoryMarshal.Cast<byte, uint>(content[..(int)singleBytes]), content[(int)singleBytes..]);
            return true;
        }
        catch (Exception exception) when (exception is ArgumentException or IndexOutOfRangeException)
        {
            return false;
        }
    }

    private static void Fill(Span<uint> pixels, int width, ReadOnlySpan<uint> singles, ReadOnlySpan<byte> runs)
    {
        for (var at = 0; at < pixels.Length;)
        {
            var count = ReadNumber(ref runs);
            singles[..count].CopyTo(pixels[at..]);
            singles = singles[count..];
            at += count;
            if (at == pixels.Length)
                return;

            var run = ReadNumber(ref runs);
            var end = at + (run >> 1);
            if ((run & 1) == 0)
            {
                pixels[at..end].Fill(pixels[at - 1]);
                at = end;
            }

            while (at < end) // a row at a time, since a long run goes on with its own pixels
            {
                var part = Math.Min(width, end - at);
                pixels.Slice(at - width, part).CopyTo(pixels[at..]);
                at += part;
            }
        }
    }

    /// <summary>How many pixels from that one on are the same as those so far before them.</summary>
    private static int RunLength(ReadOnlySpan<uint> pixels, int at, int distance) =>
        pixels[at..].CommonPrefixLength(pixels[(at - distance)..]);

    private static int Number(ReadOnlySpan<byte> file, int place) => BinaryPrimitives.ReadInt32LittleEndian(file[place..]);

    /// <summary>Seven bits in each byte, the lowest first.</summary>
    private static void WriteNumber(List<byte> target, int number)
    {
        for (; number > 127; number >>= 7)
            target.Add((byte)(number | 128));
        target.Add((byte)number);
    }

    private static int ReadNumber(ref ReadOnlySpan<byte> source)
    {
        int number = source[0] & 127, length = 1;
        while (source[length - 1] > 127)
            number |= (source[length] & 127) << 7 * length++;
        source = source[length..];
        return number;
    }
}
