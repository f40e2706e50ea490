namespace Game.App;

/// <summary>The dependencies between containers, by their names.</summary>
public sealed class BundleRelationManager
{
    private readonly Dictionary<string, int> _Name_ID_Map = [];
    private BundleRelation _BundleRelation = new();

    /// <exception cref="ArgumentException">The index contains a container twice.</exception>
    public void SetBundleRelation(BundleRelation relation)
    {
        Log.Info($"BundleRelationManager SetBundleRelation, relation: {relation}");
        _BundleRelation = relation;
        foreach (var (id, bundle) in relation.Bundles.Index())
            _Name_ID_Map.Add(bundle.Name, id);
    }

    public int GetBundleIdByName(string name)
    {
        if (!_Name_ID_Map.TryGetValue(name, out var id))
            Log.Error("cannot find bundle for " + name);
        return id;
    }

    public string[] GetDependsByPath(string path)
    {
        if (_Name_ID_Map.TryGetValue(path, out var id))
            return Array.ConvertAll(_BundleRelation.Bundles[id].Deps, needed => _BundleRelation.Bundles[needed].Name);

        Log.Error("_Name_ID_Map does not contains key：" + path);
        return [];
    }
}
