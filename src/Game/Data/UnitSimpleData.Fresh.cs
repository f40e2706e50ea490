namespace Game.Data;

public partial class UnitSimpleData<C>
{
    /// <summary>Resets it to the values of a new player, with new children.</summary>
    public virtual void StartFresh()
    {
        Empty();
        reloadByConfig(config);
    }

    /// <summary>Gives it the values that it had when this was saved, with new children.</summary>
    public void ReturnTo(Dictionary<string, object?> saved)
    {
        Empty();
        reloadByData(saved, config);
    }

    /// <summary>It stays the same object, and its saved form the same dictionary: that is what its parent or its handler saves.</summary>
    private void Empty()
    {
        var saved = cacheData;
        clean();
        initialize();
        saved.Clear();
        foreach (var (key, value) in cacheData)
            saved[key] = value;
        cacheData = saved;
    }
}
