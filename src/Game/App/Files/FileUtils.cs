using System.Collections;
using System.Globalization;

namespace Game.App;

/// <summary>
/// Finds assets by their bare file names, whether they come from the package or from an update. It caches nothing: for repeated use there is
/// <see cref="CacheManager"/>. A missing asset gives null and a warning.
/// </summary>
public sealed partial class FileUtils : SingletonData<FileUtils>
{
    private readonly Dictionary<string, AssetRef> _assetRefs = [];
    private readonly Dictionary<string, ResInfo> _resInfoes = [];
    private BundleRelation? _bundleRelation;
    private string _streamingAssetPath = Folders.PackagedPath;
    private string _persistentDataPath = PathTool.PersistentFolder;
    private string _cloudAssetPath = "";

    static FileUtils() => AssetTypes.Register(BundleRelation.Kind, entry => BundleRelation.Read(entry.Bytes));

    /// <summary>Whether downloaded containers take precedence over the packaged ones.</summary>
    public bool enableHotUpdate { get; set; }

    /// <summary>Whether the server has told which version of the content this player gets.</summary>
    public bool getResVersionSucc { get; set; }

    public long resVersion { get; set; }

    /// <summary>The address of that version's files.</summary>
    public string cloudAssetPath => _cloudAssetPath.Replace("{0}", resVersion.ToString(CultureInfo.InvariantCulture));

    /// <summary>The name under which the build packs a whole figure.</summary>
    public static string skeletonDataFileName(string prefix) => prefix + "_SkeletonData.asset";

    /// <param name="path">With "{0}" for <see cref="resVersion"/>.</param>
    public void SetCloudPath(string path) => _cloudAssetPath = path;

    /// <summary>Uses this index from now on.</summary>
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
        Log.Info($"this._resInfoes: {_resInfoes.Count}");
    }

    public EAssetEncryptMethod GetAssetEncryptMethod(string? fileName) =>
        fileName == null ? EAssetEncryptMethod.None : _resInfoes.GetValueOrDefault(fileName).AssetEncryptMethod;

    /// <summary>The asset's path among the built-in files or within its container.</summary>
    public string? GetRelativePathForFile(string? fileName, out ResPathType type)
    {
        type = ResPathType.Resources;
        if (string.IsNullOrEmpty(fileName))
            return null;

        if (fileName.EndsWith(".plist", StringComparison.Ordinal))
            fileName = fileName.Replace(".plist", ".json");
        if (!_resInfoes.TryGetValue(fileName, out var info))
            return Missing<string>($"File: {fileName} not exist");

        type = info.Type;
        return info.Path;
    }

    public string? GetFullPathForFile(string relativePath, ResPathType type = ResPathType.Resources) => type switch
    {
        ResPathType.Resources => relativePath,
        ResPathType.BundleAssets => GetBundleAssetPath(relativePath),
        _ => Missing<string>($"File: {relativePath} not exist"),
    };

    public string? GetFullPath(string? fileName) =>
        GetRelativePathForFile(fileName, out var type) is { } path ? GetFullPathForFile(path, type) : null;

    /// <summary>The file of the container with the asset.</summary>
    public string GetBundleAssetPath(string relativePath)
    {
        if (BundleOf(Path.GetFileName(relativePath)) is not { } bundle)
            return relativePath.ToLowerInvariant();

        return (enableHotUpdate ? GetPersistentPath(bundle.Name) : null) ?? Path.Join(_streamingAssetPath, bundle.Name);
    }

    /// <summary>Null unless that file has been downloaded.</summary>
    public string? GetPersistentPath(string relativePath) =>
        Folders.Combine(_persistentDataPath, relativePath) is { } path && File.Exists(path) ? path : null;

    /// <summary>How the asset's container is opened.</summary>
    public BundleInfo GetBundleInfoForFile(string fileName)
    {
        if (BundleOf(fileName) is { } bundle)
            return bundle;

        var path = GetRelativePathForFile(fileName, out _);
        if (BundleCrypto.IsManifestBundle(path))
            return BundleCrypto.CreateManifestBundleInfo();

        return BundleOf(Path.GetFileName(path ?? "")) ?? new BundleInfo(fileName, [], "", EBundleEncryptMethod.None);
    }

    public T? LoadFromFile<T>(string fileName) where T : class =>
        GetRelativePathForFile(fileName, out var type) is not { } path ? null : type switch
        {
            ResPathType.BundleAssets => LoadAssetFromFile<T>(fileName),
            ResPathType.Resources => PackagedAssets.Load<T>(path),
            _ => Missing<T>($"找不到文件：{fileName}"),
        };

    /// <summary>Opens the container, loads the asset and closes the container again.</summary>
    public T? LoadAssetFromFile<T>(string fileName) where T : class =>
        LoadBundleFromFile(fileName) is { } bundle ? TakeOut<T>(bundle, NameInBundle(fileName)) : null;

    /// <summary>Opens the container of an asset, for callers who load all of it. The caller closes it.</summary>
    public AssetFile? LoadBundleFromFile(string fileName) =>
        GetFullPath(fileName) is { } path ? BundleCrypto.LoadAssetBundle(path, GetBundleInfoForFile(fileName)) : null;

    /// <summary>Calls back exactly once on the main thread: at once if the index lacks the name.</summary>
    public void LoadFromFileAsync<T>(string fileName, Action<T?> callback) where T : class
    {
        if (GetRelativePathForFile(fileName, out var type) is not { } path)
            callback(null);
        else if (type == ResPathType.BundleAssets)
            CoroutineUtils.Instance.StartRoutine(LoadAssetBundleAssetAsync(fileName, callback));
        else if (type == ResPathType.Resources)
            CoroutineUtils.Instance.StartRoutine(LoadResourcesAsync(path, callback));
        else
            callback(Missing<T>($"找不到文件：{fileName}"));
    }

    /// <summary>The callback has to close the container.</summary>
    public void LoadBundleFromFileAsync(string fileName, Action<AssetFile?> callback) =>
        CoroutineUtils.Instance.StartRoutine(LoadAssetBundleAsync(fileName, callback));

    public IEnumerator LoadResourcesAsync<T>(string path, Action<T?> callback) where T : class =>
        WaitFor(PackagedAssets.LoadAsync<T>(path), callback);

    /// <param name="name">Its name within the container, if it differs from the index.</param>
    public IEnumerator LoadAssetBundleAssetAsync<T>(string fileName, Action<T?> callback, string? name = null) where T : class
    {
        AssetFile? bundle = null;
        yield return LoadAssetBundleAsync(fileName, opened => bundle = opened);
        name ??= NameInBundle(fileName);
        yield return WaitFor(bundle == null ? null : MainThread.InBackground(() => TakeOut<T>(bundle, name)), callback);
    }

    public IEnumerator LoadAssetBundleAsync(string fileName, Action<AssetFile?> callback) =>
        WaitFor(GetFullPath(fileName) is { } path ? BundleCrypto.LoadAssetBundleAsync(path, GetBundleInfoForFile(fileName)) : null, callback);

    protected override void OnInit()
    {
        // A downloaded update counts from the first picture on, so that nothing has to be read twice.
        enableHotUpdate = StoredUpdate.Instance.Open() != null;
        StoredUpdate.Instance.HasChanged = false;
        var folder = enableHotUpdate ? _persistentDataPath : _streamingAssetPath;
        if (BundleRelation.Of(folder) is { } relation)
            SetBundleRelation(relation);
        else
            Log.Warning($"LoadBundleRelation failed, path: {folder}");
    }

    private static IEnumerator WaitFor<T>(PendingResult<T>? pending, Action<T?> callback) where T : class
    {
        if (pending != null)
            yield return pending;
        callback(pending?.Result);
    }

    /// <summary>Loads by name, since a container may hold several assets of a type.</summary>
    private static T? TakeOut<T>(AssetFile bundle, string name) where T : class
    {
        var asset = bundle.Load<T>(name);
        bundle.Close();
        return asset ?? Missing<T>($"Can't find assetbundle asset {name} in {bundle.Path}");
    }

    private static T? Missing<T>(string text) where T : class
    {
        Log.WarnOnce(text, text);
        return null;
    }

    private string NameInBundle(string fileName) => Path.GetFileName(GetRelativePathForFile(fileName, out _) ?? fileName);

    private BundleInfo? BundleOf(string assetName) =>
        _bundleRelation is { Bundles: var bundles } && _assetRefs.TryGetValue(assetName, out var asset)
            && (uint)asset.BundleId < bundles.Length
            ? bundles[asset.BundleId]
            : null;
}
