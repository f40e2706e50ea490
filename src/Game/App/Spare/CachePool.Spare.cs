namespace Game.App;

partial class CachePool
{
    /// <summary>Adds an object that was created elsewhere.</summary>
    public void AddUnpooled(ICacheObject inst, bool despawn)
    {
        if (despawn)
            inst.OnDespawn();
        (despawn ? _despawned : _spawned).Add(inst);
    }
}
