using Engine;
using Engine.Assets;
using Game.Core;

namespace Game.App;

/// <summary>Finds an asset by its bare file name, wherever the build has packed it.</summary>
// TODO: look-up of assets - downloaded files, built-in resources, whole containers, pictures from the web
public sealed class FileUtils : SingletonData<FileUtils>
{
    private readonly Dictionary<string, AssetRef> _assetRefs = [];
    private readonly Dictionary<string, ResInfo> _resInfoes = [];
    private BundleRelation? _bundleRelation;

    static FileUtils() => AssetTypes.Register(BundleRelation.Kind, entry => BundleRelation.Read(entry.Bytes));

    public static string skeletonDataFileName(string prefix) => prefix + "_SkeletonData.asset";

    /// <summary>From now on assets are looked up in this index.</summary>
    public void SetBundleRelation(BundleRelation? bundleRelation)
    {
        _bundleRelation = bundleRelation;
        if (bundleRelation == null)
            return;

        _assetRefs.Clear();
        foreach (var asset in bundleRelation.AssetRefs)
            _assetRefs[asset.Name] = asset;
        _resInfoes.Clear();
        foreach (var info in bundleRelation.Reses)
            _resInfoes[info.Name] = info;
    }

    public EAssetEncryptMethod GetAssetEncryptMethod(string? fileName) =>
        fileName == null ? EAssetEncryptMethod.None : _resInfoes.GetValueOrDefault(fileName).AssetEncryptMethod;

    /// <summary>None, and a warning, when it is missing.</summary>
    public T? LoadFromFile<T>(string fileName) where T : class => Find(fileName) is { } file ? Load<T>(file, fileName) : null;

    /// <summary>Calls back exactly once on the main thread, with nothing when the asset is missing.</summary>
    public void LoadFromFileAsync<T>(string fileName, Action<T?> callback) where T : class
    {
        if (Find(fileName) is { } file)
            MainThread.InBackground(() => Load<T>(file, fileName)).WhenDone(callback);
        else
            callback(null);
    }

    /// <summary>The container that an asset lies in, for those who read all of it.</summary>
    public AssetFile? OpenContainerOf(string fileName) => Find(fileName) is { } file ? AssetFile.Open(file) : null;

    protected override void OnInit()
    {
        var name = PathTool.GetBundleRelationName();
        var path = Path.Join(Folders.PackagedPath, name);
        var container = File.Exists(path) ? AssetFile.Open(path, (long)BundleCrypto.GetQuickDecryptOffset(name)) : null;
        if (container == null)
        {
            Log.Warning($"LoadBundleRelation failed, path: {path}");
            return;
        }

        SetBundleRelation(container.Load<BundleRelation>(PathTool.GetEditorBundleRelationAsset()));
        container.Close();
    }

    private static T? Load<T>(string file, string fileName) where T : class
    {
        var container = AssetFile.Open(file);
        var asset = container?.Load<T>(fileName);
        container?.Close();
        return asset;
    }

    private string? Find(string fileName)
    {
        if (_bundleRelation != null && _assetRefs.TryGetValue(fileName, out var asset))
            return Path.Join(Folders.PackagedPath, _bundleRelation.Bundles[asset.BundleId].Name);

        Log.Warning($"File: {fileName} not exist");
        return null;
    }
}
