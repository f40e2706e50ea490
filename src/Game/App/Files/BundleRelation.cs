namespace Game.App;

public enum ResPathType
{
    /// <summary>A built-in file of the program.</summary>
    Resources,

    /// <summary>An asset in a container.</summary>
    BundleAssets,
}

public enum EBundleEncryptMethod
{
    None,

    /// <summary>The container begins after a short prefix, see <see cref="BundleCrypto"/>.</summary>
    Quick,
}

public enum EAssetEncryptMethod { None, Xxtea }

/// <summary>An asset and its container.</summary>
public readonly record struct AssetRef(string Name, int BundleId, int DirIdx);

/// <summary>A container, and the numbers of the containers that it needs.</summary>
public readonly record struct BundleInfo(string Name, int[] Deps, string Hash, EBundleEncryptMethod BundleEncryptMethod);

/// <summary>The location of a file that the game asks for by its bare name.</summary>
public readonly record struct ResInfo(string Name, ResPathType Type, string Path, EAssetEncryptMethod AssetEncryptMethod);

/// <summary>The index of all packed assets. It lies in a container of its own and changes with every update.</summary>
public sealed class BundleRelation
{
    /// <summary>The asset type of the index within its container.</summary>
    public const string Kind = "relation";

    public string[] Dirs { get; set; } = [];
    public AssetRef[] AssetRefs { get; set; } = [];
    public BundleInfo[] Bundles { get; set; } = [];
    public ResInfo[] Reses { get; set; } = [];

    /// <summary>The index in this folder; null if it is missing or broken.</summary>
    public static BundleRelation? Of(string folder)
    {
        var path = Path.Join(folder, PathTool.GetBundleRelationName());
        var container = File.Exists(path) ? BundleCrypto.LoadAssetBundle(path, BundleCrypto.CreateManifestBundleInfo()) : null;
        var relation = container?.Load<BundleRelation>(PathTool.GetEditorBundleRelationAsset());
        container?.Close();
        return relation;
    }

    /// <summary>The format is binary because the game reads the index before anything else: JSON would take ten times as long.</summary>
    public static BundleRelation Read(byte[] bytes)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        return new BundleRelation
        {
            Dirs = List(reader.ReadString),
            AssetRefs = List(() => new AssetRef(reader.ReadString(), reader.ReadInt32(), reader.ReadInt32())),
            Bundles = List(() => new BundleInfo(
                reader.ReadString(), List(reader.ReadInt32), reader.ReadString(), (EBundleEncryptMethod)reader.ReadByte())),
            Reses = List(() => new ResInfo(
                reader.ReadString(), (ResPathType)reader.ReadByte(), reader.ReadString(), (EAssetEncryptMethod)reader.ReadByte())),
        };

        T[] List<T>(Func<T> read)
        {
            var count = reader.ReadInt32();
            if (count < 0 || count > bytes.Length)
                throw new InvalidDataException($"the index speaks of {count} entries");

            var list = new T[count];
            for (var i = 0; i < count; i++)
                list[i] = read();
            return list;
        }
    }

    public byte[] ToBytes()
    {
        var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        List(Dirs, writer.Write);
        List(AssetRefs, asset =>
        {
            writer.Write(asset.Name);
            writer.Write(asset.BundleId);
            writer.Write(asset.DirIdx);
        });
        List(Bundles, bundle =>
        {
            writer.Write(bundle.Name);
            List(bundle.Deps, writer.Write);
            writer.Write(bundle.Hash);
            writer.Write((byte)bundle.BundleEncryptMethod);
        });
        List(Reses, res =>
        {
            writer.Write(res.Name);
            writer.Write((byte)res.Type);
            writer.Write(res.Path);
            writer.Write((byte)res.AssetEncryptMethod);
        });
        return bytes.ToArray();

        void List<T>(T[] list, Action<T> write)
        {
            writer.Write(list.Length);
            Array.ForEach(list, write);
        }
    }
}
