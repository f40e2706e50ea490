/*
 * Keeps the saved forms of the instances in a dictionary of its own, beside the base's
 * collections. The base calls Remember, Forget and ForgetAll as instances come and go, and
 * WriteSaved puts the dictionary into the save.
 */
namespace Game.Data;

/// <summary>Saves its instances by id: "inst": {"7": {...}}.</summary>
public abstract class InstancesByDict<A, B, C> : InstanceCollection<A, B, C> where B : SimpleInstance<A>, new()
{
    private const string Place = "inst";

    /// <summary>The dictionary within the save. It keeps the order of its entries.</summary>
    private OrderedDictionary<int, Dictionary<string, object?>> _instanceObjects = null!;

    public override void initialize()
    {
        base.initialize();
        _instanceObjects = [];
    }

    private protected override void ReadSaved(Dictionary<string, object?>? parameters)
    {
        foreach (var (name, saved) in parameters.dictionaryValue(Place) ?? [])
        {
            try
            {
                // Add calls Remember as well, so a loaded entry such as "7" is back in
                // _instanceObjects under 7.
                Add(ObjectConvert.toInt(name), Load(saved));
            }
            catch (Exception error) when (BadValue.PassedBy($"{Place}.{name}", error))
            {
                // Whatever PassedBy answers, the exception goes on to the caller and ends the
                // load.
                throw;
            }
        }
    }

    private protected override void WriteSaved() => cacheData.setDict(Place, _instanceObjects);

    /// <summary>
    /// Holds the instance's own dictionary, not a copy. The base's toCacheData refreshes instances
    /// without calling Remember again, so the save relies on them writing into this same object.
    /// </summary>
    private protected override void Remember(int id, Dictionary<string, object?> saved) => _instanceObjects[id] = saved;

    private protected override void Forget(B instance) => _instanceObjects.Remove(instance.id);

    private protected override void ForgetAll() => _instanceObjects.Clear();
}
