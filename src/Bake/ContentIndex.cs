/*
 * Writes two files for bundles that are already baked: the relation of assets to bundles, packed
 * as an asset file, and the patch manifest with the hash and size of each file. The relation must
 * be saved first, because the manifest lists it as well.
 */
using Engine.Assets;
using Game.App;
using Game.Core;

namespace Bake;

/// <summary>Writes the index by which the game finds assets by their bare names, and the list of files that an update compares.</summary>
internal static class ContentIndex
{
    public static void Write(IReadOnlyList<BakedThing> things, string folder)
    {
        // An AssetRef holds its thing's position, so Bundles must keep the order of things: assets
        // of the second thing get number 1.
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

        var manifest = new PatchManifest { Version = Settings.Number("contentVersion") };
        foreach (var thing in things)
            List(FileOf(thing.Name), thing.Hash, thing.Size);
        // Read back after saving, so that hash and length are those of the finished file.
        var bytes = File.ReadAllBytes(Path.Join(folder, name));
        List(name, HashUtility.BytesMD5(bytes), bytes.Length);
        File.WriteAllBytes(Path.Join(folder, PatchDefine.PatchManifestFileName), manifest.ToBytes());

        // Copies manifest.Version into the element, so the version must be set before the first
        // call.
        void List(string file, string hash, long size) =>
            manifest.Elements.Add(file, new PatchElement(file, hash, manifest.Version, size, nameof(EBundlePos.buildin)));
    }

    public static string FileOf(string thing) => thing + PatchDefine.AssetBundleDefaultVariantWithPoint;
}
