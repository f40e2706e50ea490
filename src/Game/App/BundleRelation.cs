using System.Text.Json;

namespace Game.App;

public enum ResPathType
{
    /// <summary>A built-in file of the program.</summary>
    Resources,

    /// <summary>Lies in a container.</summary>
    BundleAssets,
}

public enum EBundleEncryptMethod
{
    None,

    /// <summary>The container begins after a short prefix, see <see cref="BundleCrypto"/>.</summary>
    Quick,
}

public enum EAssetEncryptMethod { None, Xxtea }

/// <summary>In which container an asset lies.</summary>
public readonly record struct AssetRef(string Name, int BundleId, int DirIdx);

/// <summary>A container, and the numbers of those it needs.</summary>
public readonly record struct BundleInfo(string Name, int[] Deps, string Hash, EBundleEncryptMethod BundleEncryptMethod);

/// <summary>Where a file is that the game asks for by its bare name.</summary>
public readonly record struct ResInfo(string Name, ResPathType Type, string Path, EAssetEncryptMethod AssetEncryptMethod);

/// <summary>The index of everything that the build has packed. It lies in a container of its own and changes with every update.</summary>
public sealed class BundleRelation
{
    /// <summary>Its type among the assets of a container.</summary>
    public const string Kind = "relation";

    public string[] Dirs { get; set; } = [];
    public AssetRef[] AssetRefs { get; set; } = [];
    public BundleInfo[] Bundles { get; set; } = [];
    public ResInfo[] Reses { get; set; } = [];

    public static BundleRelation? Read(byte[] bytes) => JsonSerializer.Deserialize<BundleRelation>(bytes);

    public byte[] ToBytes() => JsonSerializer.SerializeToUtf8Bytes(this);
}
