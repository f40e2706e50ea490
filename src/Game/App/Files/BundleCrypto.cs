using System.Text;

namespace Game.App;

/// <summary>Opens containers, which begin after a short prefix in their file.</summary>
public static class BundleCrypto
{
    /// <summary>The container of the index, which can't be looked up in the index.</summary>
    public static BundleInfo CreateManifestBundleInfo() => new(PathTool.GetBundleRelationName(), [], "", EBundleEncryptMethod.Quick);

    public static bool IsManifestBundle(string? bundleName) => bundleName == PathTool.GetBundleRelationName();

    public static string GetQuickOffsetKey(BundleInfo info) => IsManifestBundle(info.Name) ? info.Name : info.Hash;

    /// <summary>Bytes in front of the container: 0 to 28, from the first letters of its hash or name.</summary>
    public static ulong GetQuickDecryptOffset(string? key)
    {
        var bits = 0;
        foreach (var letter in Encoding.UTF8.GetBytes(key ?? "").Take(4))
            bits += BitOperations.PopCount(letter & 0x7Fu);
        return (ulong)bits;
    }

    public static EBundleEncryptMethod NormalizeBundleEncryptMethod(EBundleEncryptMethod method) => method;

    /// <summary>Null if it can't be opened.</summary>
    public static AssetFile? LoadAssetBundle(string? path, BundleInfo info) =>
        !string.IsNullOrEmpty(path) && OffsetOf(info) is { } offset ? AssetFile.Open(path, offset) : null;

    /// <summary>Null if there is nothing to wait for.</summary>
    public static PendingResult<AssetFile>? LoadAssetBundleAsync(string? path, BundleInfo info) =>
        !string.IsNullOrEmpty(path) && OffsetOf(info) is { } offset ? AssetFile.OpenAsync(path, offset) : null;

    private static long? OffsetOf(BundleInfo info)
    {
        switch (NormalizeBundleEncryptMethod(info.BundleEncryptMethod))
        {
            case EBundleEncryptMethod.None:
                return 0;
            case EBundleEncryptMethod.Quick:
                return (long)GetQuickDecryptOffset(GetQuickOffsetKey(info));
            case var unknown:
                Log.Error($"BundleCrypto unsupported bundle encrypt method {(int)unknown} for {info.Name}, rebuild asset bundles");
                return null;
        }
    }
}
