using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine.Assets;

/// <summary>
/// Changes that a <see cref="KeyValueStore"/> writes together. On disk they are a mark, the length and the checksum of the rest, and then, for
/// each change, the key, whether it has a value, and the value.
/// </summary>
internal static class KeyValueBatch
{
    private const int HeadLength = 12;

    /// <summary>These bytes occur in no text, so the next batch can be found behind a damaged place.</summary>
    private static readonly byte[] Mark = [0xFF, 0xFE, 0xFD, 0xFC];

    /// <summary>Writes with one call and from pooled memory: a batch may be large, and there may be one in every frame.</summary>
    public static void Write(FileStream file, IReadOnlyCollection<string> keys, Dictionary<string, StoredText> texts)
    {
        using var batch = new PooledBytes();
        batch.GetSpan(HeadLength);
        batch.Advance(HeadLength);
        using var bytes = new PooledBytes();
        foreach (var key in keys)
        {
            Write(batch, new StoredText(key), bytes);
            var text = texts.GetValueOrDefault(key);
            batch.Write([text != null ? (byte)1 : (byte)0]);
            if (text != null)
                Write(batch, text, bytes);
        }

        var packed = batch.Written;
        Mark.CopyTo(packed);
        BitConverter.TryWriteBytes(packed[4..], packed.Length - HeadLength);
        BitConverter.TryWriteBytes(packed[8..], Checksum(packed[HeadLength..]));
        file.Write(packed);
    }

    /// <summary>Writes the length, in seven bits of each byte, and the text, as a <see cref="BinaryReader"/> expects them.</summary>
    private static void Write(PooledBytes batch, StoredText text, PooledBytes bytes)
    {
        bytes.Clear();
        text.Write(bytes);
        var length = bytes.Written.Length;
        for (; length > 0x7F; length >>= 7)
            batch.Write([(byte)(length | 0x80)]);
        batch.Write([(byte)length]);
        batch.Write(bytes.Written);
    }

    /// <summary>Number of bytes up to the next place where a batch may begin, or up to the end.</summary>
    public static int FindMark(ReadOnlySpan<byte> bytes) => bytes.IndexOf(Mark) is >= 0 and var at ? at : bytes.Length;

    public static bool IsWhole(ReadOnlySpan<byte> bytes) => TryFindBody(bytes, out _);

    public static bool TryUnpack(ReadOnlySpan<byte> bytes, Dictionary<string, StoredText> texts, out int length)
    {
        length = 0;
        if (!TryFindBody(bytes, out var size))
            return false;

        var body = bytes.Slice(HeadLength, size);
        using var reader = new BinaryReader(new MemoryStream(body.ToArray()), Encoding.UTF8);
        while (reader.BaseStream.Position < size)
        {
            var key = reader.ReadString();
            if (reader.ReadBoolean())
                texts[key] = new StoredText(reader.ReadString());
            else
                texts.Remove(key);
        }

        length = HeadLength + size;
        return true;
    }

    private static bool TryFindBody(ReadOnlySpan<byte> bytes, out int size)
    {
        size = 0;
        if (bytes.Length < HeadLength || !bytes.StartsWith(Mark))
            return false;

        size = BitConverter.ToInt32(bytes[4..]);
        return size > 0 && size <= bytes.Length - HeadLength
            && BitConverter.ToUInt32(bytes[8..]) == Checksum(bytes.Slice(HeadLength, size));
    }

    private static uint Checksum(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;
        foreach (var eight in MemoryMarshal.Cast<byte, ulong>(bytes))
            sum = BitOperations.Crc32C(sum, eight);
        foreach (var one in bytes[(bytes.Length & ~7)..])
            sum = BitOperations.Crc32C(sum, one);
        return sum;
    }
}
