/*
 * Binds the shared pass code to a stage pass with three tracks, whose reward channel and module
 * come from its config. Unlocking begins the cycle whose id the cycle data gets from TableOfMonth.
 */
namespace Game.Events;

/// <summary>The player's side of a stage pass. Its only cycle begins when it is unlocked.</summary>
public sealed class WYBZDataRoot : PassDataRoot<WYBZConfig, WYBZRewardData, WYBZData, WYBZConfigRoot, WYBZCycleData, WYBZActiveData>
{
    public override int TrackCount => 3;

    public override RewardChannel rewardChannel => config.rewardChannel!;

    public override string module => config.eduModule;

    public void unlock()
    {
        // A repeated call stops here, so unlocking again does not begin the cycle anew.
        if (isUnlock)
            return;

        isUnlock = true;
        setNextWYBZ();
    }

    public void setNextWYBZ() => BeginCycle(cycle.getWYBZId(), "setNextWYBZ:{0} not found");
}

public sealed class WYBZData : TrackTable<WYBZConfig, WYBZRewardData>;

public sealed class WYBZRewardData : TrackRow;

public sealed class WYBZCycleData : PassCycleData
{
    public int getWYBZId() => TableOfMonth();
}
