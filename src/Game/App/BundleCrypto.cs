using System.Numerics;
using System.Text;

namespace Game.App;

/// <summary>Knows where in its file a container begins.</summary>
// TODO: asset loading - opening containers by their description
public static class BundleCrypto
{
    /// <summary>Bytes in front of the container: 0 to 28, from the first letters of its hash or name.</summary>
    public static ulong GetQuickDecryptOffset(string? key)
    {
        var bits = 0;
        foreach (var letter in Encoding.UTF8.GetBytes(key ?? "").Take(4))
            bits += BitOperations.PopCount(letter & 0x7Fu);
        return (ulong)bits;
    }
}
