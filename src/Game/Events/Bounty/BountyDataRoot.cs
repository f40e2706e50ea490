namespace Game.Events;

/// <summary>Whether the player has bought the bounty, and its stage rewards.</summary>
public sealed partial class BountyDataRoot : SimpleDataRoot<BountyConfig, BountyData, BountyConfigRoot>
{
    [Saved] public bool paid { get; private set; }

    /// <summary>The best stage when the progress bar was last shown; the bar moves on from there.</summary>
    [Saved("stage")] public int curShowStage { get; private set; }

    [Saved("io")] public int iapOrderId { get; private set; } = -1;

    public void setPaid(int orderId) => (paid, iapOrderId) = (true, orderId);

    public void setStage(int stage)
    {
        curShowStage = stage;
        Reach(stage);
    }

    /// <returns>Whether a stage reward became claimable. None does before the purchase.</returns>
    public bool Reach(int stage) => paid && dataList.Count(row => row.unlock(stage)) > 0;

    public void updatePopWindow(int stage)
    {
        foreach (var row in dataList)
            row.hadPopBountyWindow |= row.config.stage <= stage;
    }
}
