namespace Game.State;

/// <summary>Every reward that is given opens a receipt. Whatever tells the player of it redeems that; see docs/growth/rewards.md.</summary>
partial class EducationData
{
    /// <summary>Raised with a receipt that nobody has redeemed.</summary>
    public event Action<Receipt>? ReceiptLeft;

    public IReadOnlyList<Receipt> OpenReceipts => receiptDataRoot.Open;

    private static ReceiptDataRoot receiptDataRoot => ReceiptDataHandler.Instance.dataRoot;

    /// <summary>Called by what tells the player of these rewards, when he can read it.</summary>
    public void Redeem(SimpleRewardListConfig shown)
    {
        foreach (var one in shown)
            Redeem(one);
    }

    public void Redeem(SimpleRewardConfig shown) => SaveIf(receiptDataRoot.Redeem(shown), saveReceipts);

    /// <summary>Closes the receipts that have waited for so many seconds of free screen, and counts their hidden amounts.</summary>
    /// <returns>What the player has not been told of.</returns>
    public SimpleRewardListConfig CloseReceipts(int patience = 0)
    {
        var left = receiptDataRoot.TakeOverdue(patience);
        if (left.Count == 0)
            return [];

        foreach (var one in left)
        {
            if (one.IsHidden)
                clearTempResource(one.Reward.rewardId);
            ReceiptLeft?.Invoke(one);
        }

        saveReceipts();
        SimpleRewardListConfig untold = [.. left.Where(static one => !one.IsTold).Select(static one => one.Reward)];
        untold.merge();
        return untold;
    }

    /// <summary>Counts amounts at once where no icons fly: the player goes on, and may want to spend them.</summary>
    public void CountNow(SimpleRewardListConfig given)
    {
        foreach (var one in given.Where(static one => one.rewardType == SimpleRewardType.Resource))
            clearTempResource(one.rewardId);
    }

    /// <summary>The same for everything that still waits for icons.</summary>
    public void CountAllNow() => CountNow([.. OpenReceipts.Where(static one => one.IsHidden).Select(static one => one.Reward)]);

    private void OpenReceipt(SimpleRewardConfig reward, RewardChannel channel, bool temp)
    {
        var isHidden = temp && reward.rewardType == SimpleRewardType.Resource;
        receiptDataRoot.Add(new Receipt(reward, channel.channel, isHidden) { IsTold = reward.count <= 0 }); // a penalty is no reward
        saveReceipts();
    }

    private void saveReceipts() => addCacheData("receipt");
}
