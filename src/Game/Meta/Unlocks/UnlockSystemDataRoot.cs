using Game.Data;

namespace Game.Meta.Unlocks;

// TODO: unlocks - the other systems
public class UnlockSystemDataRoot : UnitSimpleData<UnlockSystemConfigRoot>
{
    public UnlockSystemData autoAttackUnlockData { get; } = new();

    public UnlockSystemData trainingUnlockData { get; } = new();

    public UnlockSystemData reviveUnlockData { get; } = new();

    public UnlockSystemData trialExtraRewardData { get; } = new();

    /// <summary>All events.</summary>
    public UnlockSystemData hdUnlockData { get; } = new();
}
