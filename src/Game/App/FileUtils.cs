using Engine;
using Game.Core;

namespace Game.App;

/// <summary>Finds an asset by its bare file name.</summary>
// TODO: look-up of assets
public sealed class FileUtils : SingletonData<FileUtils>
{
    public static string skeletonDataFileName(string prefix) => prefix + "_SkeletonData.asset";

    public T? LoadFromFile<T>(string fileName) where T : class
    {
        Log.Warning($"Can't find file name {fileName}");
        return null;
    }

    protected override void OnInit() { }
}
