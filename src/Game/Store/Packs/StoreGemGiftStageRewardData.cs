namespace Game.Store;

/// <summary>A reward for buying the gem gift on a number of days in a month.</summary>
public sealed class StoreGemGiftStageRewardConfig : CountRewardConfig;

public enum StoreGemGiftStageRewardStatus
{
    Lock = 0,
    Unlock = 1,
    Claim = 3,
}

/// <summary>Whether the player has earned and claimed such a reward this month.</summary>
public sealed partial class StoreGemGiftStageRewardData : SimpleStatusData<StoreGemGiftStageRewardConfig, StoreGemGiftStageRewardStatus>
{
    public event Action? unlockAction;

    public event Action<StoreGemGiftStageRewardData>? claimAction;

    protected override string StatusKey => "st";

    public void reset() => status = StoreGemGiftStageRewardStatus.Lock;
}
