using System.Buffers;
using System.Buffers.Text;
using System.Runtime.InteropServices;
using System.Text;

namespace Game.Data;

/// <summary>
/// Corrected Block TEA, the cipher of saved tables, of some configuration files and of some of the server's documents. Only the
/// first 16 bytes of a key are used.
/// </summary>
public static partial class XXTEA
{
    private const uint Delta = 0x9E3779B9;
    private const int KeyWords = 4;

    /// <summary>Encrypts the text as UTF-8 and encodes it in Base64.</summary>
    public static string Encrypt(string Target, string Key)
    {
        if (Target == "")
            return "";

        var bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetMaxByteCount(Target.Length));
        var text = EncryptUtf8(bytes.AsSpan(0, Encoding.UTF8.GetBytes(Target, bytes)), Key);
        ArrayPool<byte>.Shared.Return(bytes);
        return text;
    }

    /// <summary>The same for a text that is already UTF-8.</summary>
    public static string EncryptUtf8(ReadOnlySpan<byte> target, string key)
    {
        using var text = new PooledBytes();
        EncryptUtf8(target, key, text);
        return Encoding.ASCII.GetString(text.Written);
    }

    /// <summary>The same, from UTF-8 to UTF-8. It works in pooled memory, since a saved table is large.</summary>
    public static void EncryptUtf8(ReadOnlySpan<byte> target, string key, IBufferWriter<byte> text)
    {
        if (target.IsEmpty)
            return;

        var count = (target.Length + 3) / 4 + 1;
        var borrowed = ArrayPool<uint>.Shared.Rent(count);
        var words = borrowed.AsSpan(0, count);
        words[^2] = 0; // the last bytes may not fill it
        target.CopyTo(MemoryMarshal.AsBytes(words));
        words[^1] = (uint)target.Length;
        Encrypt(words, ToUInt32Array(Encoding.UTF8.GetBytes(key), IncludeLength: false));
        var bytes = MemoryMarshal.AsBytes(words);
        Base64.EncodeToUtf8(bytes, text.GetSpan(Base64.GetMaxEncodedToUtf8Length(bytes.Length)), out _, out var written);
        text.Advance(written);
        ArrayPool<uint>.Shared.Return(borrowed);
    }

    /// <summary>Null if the text was never encrypted, or is damaged. With a wrong key, the result may also be a meaningless text.</summary>
    public static string? Decrypt(string Target, string Key)
    {
        var bytes = new byte[Target.Length / 4 * 3 + 3];
        if (!Convert.TryFromBase64String(Target, bytes, out var length))
            return null;

        return Decrypt(bytes[..length], Key) is { } text ? Encoding.UTF8.GetString(text) : null;
    }

    /// <summary>Null if the data was never encrypted, or is damaged.</summary>
    public static byte[]? Decrypt(byte[] data, string key) => Decrypt(data, Encoding.UTF8.GetBytes(key));

    public static byte[]? Decrypt(byte[] data, byte[] key)
    {
        if (data.Length == 0)
            return data;

        var words = ToUInt32Array(data, IncludeLength: false);
        Decrypt(words, ToUInt32Array(key, IncludeLength: false));
        return ToByteArray(words, IncludeLength: true);
    }

    /// <summary>The same without further memory, for what <see cref="Encrypt(string, string)"/> made.</summary>
    /// <returns>How many of the bytes are the result; null if the data is damaged.</returns>
    public static int? DecryptInPlace(Span<byte> data, string key)
    {
        if (data.Length % sizeof(uint) != 0)
            return null;

        if (data.IsEmpty)
            return 0;

        var words = MemoryMarshal.Cast<byte, uint>(data);
        Decrypt(words, ToUInt32Array(Encoding.UTF8.GetBytes(key), IncludeLength: false));
        return words[^1] <= data.Length ? (int)words[^1] : null;
    }

    private static void Encrypt(Span<uint> v, uint[] k)
    {
        if (v.Length < 2)
            return;

        Array.Resize(ref k, KeyWords);
        var z = v[^1];
        var sum = 0u;
        for (var round = Rounds(v); round > 0; round--)
        {
            sum += Delta;
            var e = (int)(sum >> 2 & 3);
            for (var p = 0; p < v.Length - 1; p++)
                z = v[p] += Mix(v[p + 1], z, sum, k[p & 3 ^ e]);
            z = v[^1] += Mix(v[0], z, sum, k[v.Length - 1 & 3 ^ e]);
        }
    }

    private static void Decrypt(Span<uint> v, uint[] k)
    {
        if (v.Length < 2)
            return;

        Array.Resize(ref k, KeyWords);
        var y = v[0];
        for (var sum = (uint)Rounds(v) * Delta; sum != 0; sum -= Delta)
        {
            var e = (int)(sum >> 2 & 3);
            for (var p = v.Length - 1; p > 0; p--)
                y = v[p] -= Mix(y, v[p - 1], sum, k[p & 3 ^ e]);
            y = v[0] -= Mix(y, v[^1], sum, k[e]);
        }
    }

    private static int Rounds(ReadOnlySpan<uint> v) => 6 + 52 / v.Length;

    private static uint Mix(uint y, uint z, uint sum, uint key) => (z >> 5 ^ y << 2) + (y >> 3 ^ z << 4) ^ (sum ^ y) + (key ^ z);

    /// <summary>Four bytes to a word, the lowest first; with the length as an additional word if wanted.</summary>
    private static uint[] ToUInt32Array(byte[] Data, bool IncludeLength)
    {
        var count = (Data.Length + 3) / 4;
        var words = new uint[IncludeLength ? count + 1 : count];
        Data.CopyTo(MemoryMarshal.AsBytes(words.AsSpan()));
        if (IncludeLength)
            words[count] = (uint)Data.Length;
        return words;
    }

    private static byte[]? ToByteArray(uint[] Data, bool IncludeLength)
    {
        var bytes = MemoryMarshal.AsBytes(Data.AsSpan());
        if (!IncludeLength)
            return bytes.ToArray();

        var length = (int)Data[^1];
        return length >= 0 && length <= bytes.Length ? bytes[..length].ToArray() : null;
    }
}
