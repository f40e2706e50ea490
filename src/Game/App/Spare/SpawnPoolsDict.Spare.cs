/*
 * Adds a listener for a pool name behind those already registered for it.
 */
namespace Game.App;

partial class SpawnPoolsDict
{
    public void AddOnCreatedDelegate(string poolName, Action<SpawnCachePool> listener) =>
        onCreatedDelegates[poolName] = onCreatedDelegates.GetValueOrDefault(poolName) + listener;
}
