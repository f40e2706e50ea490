/*
 * Keeps a one-way switch for the automatic roll, which unlockByPartLevel turns from Lock to
 * Unlock.
 */
namespace Game.Modes;

public enum TourDiceAutoStatus { Lock, Unlock }

/// <summary>Whether the player has built enough to unlock the automatic roll.</summary>
public sealed partial class TourDiceAutoData : UnitSimpleData<TourDiceAutoConfig>
{
    public event Action? statusChangeAction;

    [Saved("s")] public TourDiceAutoStatus status { get; private set; }

    /// <summary>
    /// Returns true just for the call that unlocks: with unlockPartLevel 50, level 49 gives false,
    /// 50 gives true, and later calls give false without raising the event.
    /// </summary>
    public bool unlockByPartLevel(int currentPartLevel)
    {
        if (status != TourDiceAutoStatus.Lock || currentPartLevel < config.unlockPartLevel)
            return false;

        status = TourDiceAutoStatus.Unlock;
        statusChangeAction?.Invoke();
        return true;
    }
}
