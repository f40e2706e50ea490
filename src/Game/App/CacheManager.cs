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

    public static Texture? AddTexture(string name, string? bundleName) =>
        Add(Instance._textures, name, FileUtils.Instance.LoadFromFile<Texture>);

    public static SkeletonData? AddSkeletonDataAsset(string name) =>
        Add(Instance._skeletons, name, SkeletonAnimation_Static.getSkeletonDataAsset);

    /// <summary>Loads a package of screens and pictures for one more user.</summary>
    public static void AddPackage(string name)
    {
        var users = Instance._packageUsers.GetValueOrDefault(name);
        Instance._packageUsers[name] = users + 1;
        if (users == 0 && !UIPackages.IsLoaded(name) && FileUtils.Instance.OpenContainerOf($"{name}_fui.bytes") is { } container)
            UIPackages.Add(container);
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

        if (Instance._packageUsers.Remove(name))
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
