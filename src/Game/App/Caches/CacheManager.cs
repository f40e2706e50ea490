using Engine;
using Engine.Assets;
using Engine.Drawing;
using Engine.Figures;
using Engine.UI;
using Game.Core;
using Game.UI;

namespace Game.App;

/// <summary>Loads assets once for all who use them.</summary>
// TODO: asset caches - counting users, letting go of what nobody uses
public sealed class CacheManager : SingletonData<CacheManager>
{
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<string, SkeletonData> _skeletons = [];
    private readonly Dictionary<string, int> _packageUsers = [];
    private readonly HashSet<string> _loadedPackages = [];

    internal static int PackageUserCount => Instance._packageUsers.Values.Sum();

    public static Texture? AddTexture(string name, string? bundleName) =>
        Add(Instance._textures, name, FileUtils.Instance.LoadFromFile<Texture>);

    public static SkeletonData? AddSkeletonDataAsset(string name) =>
        Add(Instance._skeletons, name, SkeletonAnimation_Static.getSkeletonDataAsset);

    /// <summary>Loads a package of screens and pictures for one more user.</summary>
    /// <param name="callback">Hears that it is there, or missing for good. With one, loading goes on beside the game; without, it is over on return.</param>
    public static void AddPackage(string name, Action? callback = null)
    {
        Instance._packageUsers[name] = Instance._packageUsers.GetValueOrDefault(name) + 1;
        var file = $"{name}_fui.bytes";
        if (UIPackages.IsLoaded(name))
            callback?.Invoke();
        else if (callback == null)
            Add(FileUtils.Instance.OpenContainerOf(file));
        else
            MainThread.InBackground(() => FileUtils.Instance.OpenContainerOf(file)).WhenDone(container =>
            {
                Add(container);
                callback();
            });

        void Add(AssetFile? container)
        {
            // Whoever asked may have gone meanwhile, and somebody else may have been faster.
            if (container != null && Instance._packageUsers.ContainsKey(name) && !UIPackages.IsLoaded(name))
            {
                UIPackages.Add(container);
                Instance._loadedPackages.Add(name);
            }
            else
            {
                container?.Close();
            }
        }
    }

    /// <summary>One user needs it no more. It goes with the last one.</summary>
    public static void RemovePackage(string name)
    {
        var users = Instance._packageUsers.GetValueOrDefault(name);
        if (users > 1)
        {
            Instance._packageUsers[name] = users - 1;
            return;
        }

        Instance._packageUsers.Remove(name);
        if (Instance._loadedPackages.Remove(name)) // others may have brought it
            UIPackages.Remove(name);
    }

    protected override void OnInit() { }

    private static T? Add<T>(Dictionary<string, T> known, string name, Func<string, T?> load) where T : class
    {
        if (!known.TryGetValue(name, out var asset) && (asset = load(name)) != null)
            known.Add(name, asset);
        return asset;
    }
}
