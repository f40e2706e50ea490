using System.Security.Cryptography;

namespace Game.App;

/// <summary>Digests in the form of a <see cref="PatchManifest"/>: 32 hexadecimal digits in lower case.</summary>
public static class HashUtility
{
    public static string BytesMD5(byte[] buffer) => Convert.ToHexStringLower(MD5.HashData(buffer));

    /// <exception cref="IOException">The file can't be read to its end.</exception>
    public static string FileMD5(string filePath)
    {
        try
        {
            using var file = File.OpenRead(filePath);
            return Convert.ToHexStringLower(MD5.HashData(file));
        }
        catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
        {
            throw new IOException(trouble.ToString(), trouble);
        }
    }
}
