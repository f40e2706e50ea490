/*
 * Holds the status of one reward. Unlocking, claiming and resetting all go through Become, which
 * raises the event and returns true only on a real change.
 */
namespace Game.Events;

/// <summary>The reward of one step on one line.</summary>
public sealed class EquipmentBonusRewardData : SimpleStatusData<SimpleRewardListConfig, int>
{
    public const int StatusLocked = 0, StatusUnlocked = 1, StatusClaimed = 2;

    public event Action? statusUpdateEvent;

    public SimpleRewardListConfig reward => config;

    /// <summary>
    /// The check for locked keeps a claimed reward from reopening when reached steps are gone
    /// through again.
    /// </summary>
    public bool unlockReward() => status == StatusLocked && Become(StatusUnlocked);

    public bool claimReward() => Become(StatusClaimed);

    public void reset() => Become(StatusLocked);

    private bool Become(int next)
    {
        if (status == next)
            return false;

        status = next;
        statusUpdateEvent?.Invoke();
        return true;
    }
}
