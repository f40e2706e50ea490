using System.Security.Cryptography;
using Engine.Assets;
using Game.App;

namespace Bake;

/// <summary>Writes by which bare name the game finds what, and the list of files that an update compares.</summary>
internal static class ContentIndex
{
    /// <summary>Rises with every change to the form of the index.</summary>
    public const int Version = 1;

    public static void Write(IReadOnlyList<BakedThing> things, string folder)
    {
        var relation = new BundleRelation
        {
            Bundles = things.Select(thing => new BundleInfo(FileOf(thing.Name), [], thing.Hash, EBundleEncryptMethod.None)).ToArray(),
            AssetRefs = things.SelectMany((thing, number) => thing.Assets.Select(asset => new AssetRef(asset, number, 0))).ToArray(),
            Reses = things.SelectMany(thing => thing.Assets)
                .Select(asset => new ResInfo(asset, ResPathType.BundleAssets, asset, EAssetEncryptMethod.None)).ToArray(),
        };
        var name = PathTool.GetBundleRelationName();
        var container = new AssetFileWriter();
        container.Add(PathTool.GetEditorBundleRelationAsset().ToLowerInvariant(), BundleRelation.Kind, relation.ToBytes());
        container.Save(Path.Join(folder, name), (int)BundleCrypto.GetQuickDecryptOffset(name));

        using var manifest = new BinaryWriter(File.Create(Path.Join(folder, PatchDefine.PatchManifestFileName)));
        manifest.Write(1);
        manifest.Write(things.Count + 1);
        foreach (var thing in things)
            Element(FileOf(thing.Name), thing.Hash, thing.Size).Serialize(manifest);
        var bytes = File.ReadAllBytes(Path.Join(folder, name));
        Element(name, HashOf(bytes), bytes.Length).Serialize(manifest);

        static PatchElement Element(string file, string hash, long size) => new(file, hash, 1, size, "buildin");
    }

    public static string FileOf(string thing) => thing + PatchDefine.AssetBundleDefaultVariantWithPoint;

    public static string HashOf(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));
}
