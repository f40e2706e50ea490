using Engine.Drawing;
using Engine.Figures;
using Game.Core;
using Game.UI;

namespace Game.App;

/// <summary>Loads assets once for all who use them.</summary>
// TODO: asset caches - counting users, letting go of what nobody uses
public sealed class CacheManager : SingletonData<CacheManager>
{
    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<string, SkeletonData> _skeletons = [];

    public static Texture? AddTexture(string name, string? bundleName) =>
        Add(Instance._textures, name, FileUtils.Instance.LoadFromFile<Texture>);

    public static SkeletonData? AddSkeletonDataAsset(string name) =>
        Add(Instance._skeletons, name, SkeletonAnimation_Static.getSkeletonDataAsset);

    protected override void OnInit() { }

    private static T? Add<T>(Dictionary<string, T> known, string name, Func<string, T?> load) where T : class
    {
        if (!known.TryGetValue(name, out var asset) && (asset = load(name)) != null)
            known.Add(name, asset);
        return asset;
    }
}
