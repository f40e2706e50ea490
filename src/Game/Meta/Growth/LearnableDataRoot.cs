namespace Game.Meta;

/// <summary>All books or all abilities, and the order in which the player got them.</summary>
public abstract class LearnableDataRoot<A, B, C> : SimpleDataRoot<A, B, C>
    where A : NSConfigObject, new()
    where B : LearnableData<A>, new()
    where C : SimpleConfigRoot<A>
{
    /// <summary>The <see cref="LearnableData{C}.unlockOrder"/> of the next one.</summary>
    public int maxUnlockOrder { get; private set; }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["maxUnlockOrder"] = maxUnlockOrder;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        maxUnlockOrder = 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        maxUnlockOrder = parameters.intValue("maxUnlockOrder");
    }

    /// <summary>Puts one that was just unlocked behind the others.</summary>
    protected void Enlist(B unlocked) => unlocked.unlockOrder = maxUnlockOrder++;
}
