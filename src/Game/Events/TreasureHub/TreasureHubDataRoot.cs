/*
 * Holds the unlocked flag and owns the data for accumulated rewards, which it creates in
 * initialize, saves as a nested dictionary and loads with its own part of the config. That makes
 * initialize a precondition for saving and loading.
 */
namespace Game.Events;

/// <summary>Whether the treasure hub is unlocked, and the player's rewards for buying in it.</summary>
public sealed partial class TreasureHubDataRoot : UnitSimpleData<TreasureHubConfigRoot>
{
    public event Action? unlockEvent;

    /// <summary>Stays true once the hub was unlocked.</summary>
    [Saved] public bool isUnlock { get; private set; }

    public TreasureHubAccumulatedRewardModuleData accumulatedRewardData { get; private set; } = null!;

    public override void initialize()
    {
        base.initialize();
        accumulatedRewardData = new TreasureHubAccumulatedRewardModuleData();
    }

    public void unlock()
    {
        // A repeated call does nothing, so listeners hear only of the change from locked to
        // unlocked, with the flag already set.
        if (isUnlock)
            return;

        isUnlock = true;
        unlockEvent?.Invoke();
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["accumulatedRewardData"] = accumulatedRewardData.toCacheData();
        return base.toCacheData();
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        accumulatedRewardData.reloadData(saved.dictionaryValue("accumulatedRewardData"), config.accumulatedRewardConfigGroup);
}
