/*
 * Keeps instances by their server id in one dictionary that adding, removing and loading share,
 * and gives each the configuration of this object.
 */
namespace Game.Data;

/// <summary>Instances that the server stores and gives their ids. They are not part of the save.</summary>
public class SimpleDataByInstanceInServer<A, B> : UnitSimpleData<A> where B : SimpleInstance<A>, new()
{
    public Dictionary<int, B> instances { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        // Must run before anything is added or loaded, since the property is null until then.
        instances = [];
    }

    public virtual B addInstanceData(int instId)
    {
        var instance = new B();
        instance.reloadDataByIdAndConfig(instId, config);
        // An instance that already has this id is replaced.
        instances[instId] = instance;
        return instance;
    }

    public virtual void removeInstanceData(int instId) => instances.Remove(instId);

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        // The keys are ids as text, so "7" is stored under 7.
        foreach (var (name, saved) in parameters.dictionaryValue("inst") ?? [])
        {
            var instance = new B();
            instance.reloadByData(saved as Dictionary<string, object?>, config);
            instances[ObjectConvert.toInt(name)] = instance;
        }
    }
}
