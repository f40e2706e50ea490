namespace Game.Store;

partial class StoreGemGiftStageRewardData
{
    public bool unlock(int count)
    {
        if (count < config.count || !Move(StoreGemGiftStageRewardStatus.Lock, StoreGemGiftStageRewardStatus.Unlock))
            return false;

        unlockAction?.Invoke();
        return true;
    }

    public bool claim() => Move(StoreGemGiftStageRewardStatus.Unlock, StoreGemGiftStageRewardStatus.Claim, claimAction);
}
