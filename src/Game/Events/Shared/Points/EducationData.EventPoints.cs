namespace Game.State;

/// <summary>Changes the points of live events. Each family has a name of its own for it, such as <see cref="addHDCount"/>.</summary>
partial class EducationData
{
    private void AddPoints(IPointKeeper data, int count)
    {
        data.addCount(count);
        addCacheData(data.module);
    }

    /// <summary>The caller has checked that the player has enough.</summary>
    private void TakePoints(IPointKeeper data, int count)
    {
        data.removeCount(count);
        addCacheData(data.module);
    }
}
