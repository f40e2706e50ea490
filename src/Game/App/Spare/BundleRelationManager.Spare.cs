/*
 * Finds bundles by name. _Name_ID_Map turns a name into an index of _BundleRelation.Bundles, and
 * Deps holds such indexes too.
 */
namespace Game.App;

partial class BundleRelationManager
{
    public int GetBundleIdByName(string name)
    {
        if (!_Name_ID_Map.TryGetValue(name, out var id))
            Log.Error("cannot find bundle for " + name);
        // An unknown name is logged and gives 0.
        return id;
    }

    public string[] GetDependsByPath(string path)
    {
        // Names only the direct dependencies; their own Deps are not followed.
        if (_Name_ID_Map.TryGetValue(path, out var id))
            return Array.ConvertAll(_BundleRelation.Bundles[id].Deps, needed => _BundleRelation.Bundles[needed].Name);

        Log.Error("_Name_ID_Map does not contains key：" + path);
        return [];
    }
}
