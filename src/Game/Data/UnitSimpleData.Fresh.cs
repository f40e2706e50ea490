namespace Game.Data;

public partial class UnitSimpleData<C>
{
    /// <summary>
    /// Resets it to the values of a new player, with new children. It stays the same object, at the same place of its parent's save.
    /// </summary>
    public virtual void StartFresh()
    {
        var saved = cacheData;
        clean();
        initialize();
        saved.Clear();
        foreach (var (key, value) in cacheData)
            saved[key] = value;
        cacheData = saved;
        reloadByConfig(config);
    }
}
