/*
 * Keeps a collection's instances in the save as a list of dictionaries. ReadSaved loads them one
 * by one, Remember and Forget keep _instanceObjects in step with the collection, and WriteSaved
 * puts that list into cacheData.
 */
namespace Game.Data;

/// <summary>Saves its instances in a list: "list": [{"id": 7, ...}].</summary>
public abstract class InstancesByList<A, B, C> : InstanceCollection<A, B, C> where B : SimpleInstance<A>, new()
{
    private const string Place = "list";

    /// <summary>The list within the save.</summary>
    private List<object?> _instanceObjects = null!;

    public override void initialize()
    {
        base.initialize();
        _instanceObjects = [];
    }

    private protected override void ReadSaved(Dictionary<string, object?>? parameters)
    {
        var saved = parameters.listValue(Place);
        // Without a saved list the count is null, the comparison is false and nothing is loaded.
        for (var i = 0; i < saved?.Count; i++)
        {
            // An error reaches the caller whether the filter holds or not; the filter passes on
            // its place, "list.2" for the third entry.
            try
            {
                var instance = Load(saved[i]);
                Add(instance.id, instance);
            }
            catch (Exception error) when (BadValue.PassedBy($"{Place}.{i}", error))
            {
                throw;
            }
        }
    }

    private protected override void WriteSaved() => cacheData.setList(Place, _instanceObjects);

    private protected override void Remember(int id, Dictionary<string, object?> saved) => _instanceObjects.Add(saved);

    /// <summary>
    /// Compares by reference, so another instance with equal values keeps its entry.
    /// </summary>
    private protected override void Forget(B instance) =>
        _instanceObjects.RemoveAll(saved => ReferenceEquals(saved, instance.cacheData));

    private protected override void ForgetAll() => _instanceObjects.Clear();
}
