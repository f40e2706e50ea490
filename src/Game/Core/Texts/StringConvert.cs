using System.IO.Compression;
using System.Text;

namespace Game.Core;

/// <summary>
/// Functions for texts: packing them for the server, reading values from them, and marking
/// words for the screen.
/// </summary>
public static partial class StringConvert
{
    internal const string HighlightColor = "#FF6600";

    /// <summary>UTF-8, gzip, Base64: the form in which saved games are sent.</summary>
    public static string GZipCompressString(string? rawString) =>
        string.IsNullOrEmpty(rawString) ? "" : Convert.ToBase64String(Compress(Encoding.UTF8.GetBytes(rawString)));

    public static string GZipDecompressString(string? zippedString) =>
        string.IsNullOrEmpty(zippedString)
            ? ""
            : Encoding.UTF8.GetString(Decompress(Convert.FromBase64String(zippedString)));

    public static byte[] Compress(byte[] rawData)
    {
        using var zipped = new MemoryStream();
        // The end of the packed data is only written when the packer is closed.
        using (var gzip = new GZipStream(zipped, CompressionLevel.Fastest))
            gzip.Write(rawData);
        return zipped.ToArray();
    }

    public static byte[] Decompress(byte[] zippedData)
    {
        using var gzip = new GZipStream(new MemoryStream(zippedData), CompressionMode.Decompress);
        using var raw = new MemoryStream();
        gzip.CopyTo(raw, 1024);
        return raw.ToArray();
    }

    public static string MD5(byte[] bytes) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(bytes));

    public static string MD5(string str) => MD5(Encoding.UTF8.GetBytes(str));

    public static string SHA1(byte[] bytes) => Convert.ToHexStringLower(System.Security.Cryptography.SHA1.HashData(bytes));

    public static string SHA1(string str) => SHA1(Encoding.UTF8.GetBytes(str));

    public static string colorString(string? text, string color = HighlightColor) => $"[color={color}]{text}[/color]";

    public static string iconString(string icon, int width, int height) =>
        string.Format("<img src='{0}' width={1} height={2} />", icon, width, height);

    public static int GetUTF8Length(string str) => Encoding.UTF8.GetByteCount(str);

    public static bool equals(string? a, string? b) => a != null && a == b;
}
