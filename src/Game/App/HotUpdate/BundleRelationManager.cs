namespace Game.App;

/// <summary>The dependencies between containers, by their names.</summary>
public sealed partial class BundleRelationManager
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
}
