namespace Game.Store;

/// <summary>The player's progress in a guarantee. It is computed from the purchases of its items, not stored.</summary>
public sealed partial class StoreGuaranteeData : UnitSimpleData<StoreGuaranteeConfig>
{
    public List<StoreItemData> itemList { get; } = [];

    /// <summary>Number of chests that were opened before it was unlocked; -1 while it is locked.</summary>
    [Saved("pcwu")] public int purchaseCountWhenUnlock { get; private set; } = IC.NotFound;

    /// <summary>Set by VIP: the number of chests for an additional one; 0 for never.</summary>
    [Saved("egtc")] public int extraGetTargetCount { get; private set; }

    /// <summary>Number of chests counted towards the next additional one.</summary>
    [Saved("egrc")] public int extraGetRemainCount { get; private set; }

    /// <summary>The unlock that it waits for, if it was locked at the start.</summary>
    public UnlockSystemData? unlockSystemData { get; set; }

    public bool isUnlock => purchaseCountWhenUnlock >= 0;

    public int totalPurchaseCount => itemList.Sum(static item => item.totalPurchaseCount * item.config.chestCount);

    public int purchaseCountAfterUnlock => isUnlock ? totalPurchaseCount - purchaseCountWhenUnlock : 0;

    /// <summary>Number of chests in the current cycle.</summary>
    public int showPurchaseCount => purchaseCountAfterUnlock % config.maxStage;

    /// <summary>Number of earned rewards, which is also the index of the next one.</summary>
    public int rewardIndex => getRewardIndex(purchaseCountAfterUnlock);

    private List<StoreGuaranteeRewardConfig> Rewards => config.rewardList;

    public int getRewardIndex(int purchaseCount) =>
        Rewards.Count * (purchaseCount / config.maxStage) + Rewards.Count(one => one.stage <= purchaseCount % config.maxStage);

    public SimpleRewardListConfig getRewardByIndex(int index) => Rewards[index % Rewards.Count].reward;

    public int getPurchaseCountByIndex(int index) =>
        index < 0 ? 0 : Rewards[index % Rewards.Count].stage + index / Rewards.Count * config.maxStage;

    /// <param name="refreshCount">Counts only chests from now on.</param>
    /// <returns>Whether it was locked.</returns>
    public bool unlock(bool refreshCount = false)
    {
        if (isUnlock)
            return false;

        purchaseCountWhenUnlock = refreshCount ? totalPurchaseCount : 0;
        return true;
    }

    /// <summary>Counts chests towards additional ones.</summary>
    /// <returns>The number of additional chests.</returns>
    public int getExtraGetCount(int cnt)
    {
        if (cnt <= 0 || extraGetTargetCount <= 0)
            return 0;

        (var earned, extraGetRemainCount) = Math.DivRem(cnt + extraGetRemainCount, extraGetTargetCount);
        return earned;
    }

    /// <summary>If there are several targets, the smallest one applies.</summary>
    public bool setExtraGetTargetCount(int cnt)
    {
        if (cnt <= 0 || cnt == extraGetTargetCount)
            return false;

        extraGetTargetCount = extraGetTargetCount > 0 ? Math.Min(extraGetTargetCount, cnt) : cnt;
        return true;
    }
}
