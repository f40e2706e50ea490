namespace Game.Events;

/// <summary>One place in the weekly gift chain.</summary>
public sealed class ChainedGiftHD2SlotData(int rewardID, ChainedGiftHD2SlotDataStatus status = ChainedGiftHD2SlotDataStatus.Locked)
{
    /// <summary>The gift's place in the chain, counted from 1.</summary>
    public int rewardID { get; } = rewardID;

    public ChainedGiftHD2SlotDataStatus status { get; private set; } = status;

    public bool isUnlocked => status == ChainedGiftHD2SlotDataStatus.Unlocked;

    public Dictionary<string, object?> Saved => new() { ["status"] = (int)status, ["rewardID"] = rewardID };

    public void unlock() => status = ChainedGiftHD2SlotDataStatus.Unlocked;

    public void claim() => status = ChainedGiftHD2SlotDataStatus.Claimed;
}

public enum ChainedGiftHD2SlotDataStatus
{
    Locked = 0, Unlocked = 1, Claimed = 2,
}
