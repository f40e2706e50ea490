namespace Game.Events;

/// <summary>Whether the luxury track is bought in this cycle, and by which order.</summary>
public sealed partial class TrialBonusBuyData : UnitSimpleData<TrialBonusBuyConfig>
{
    public const int StatusNotBought = 0, StatusBought = 1;

    public override int id => (int)config.RewardType;

    [Saved] public int status { get; private set; }

    [Saved] public int iapOrderId { get; private set; } = -1;

    public bool isBought => status == StatusBought;

    /// <returns>False if it was bought before.</returns>
    public bool buyLuxuryReward(int iapOrderId)
    {
        if (status != StatusNotBought)
            return false;

        (status, this.iapOrderId) = (StatusBought, iapOrderId);
        return true;
    }

    public void resetBuyState() => (status, iapOrderId) = (StatusNotBought, -1);

    protected override void reloadDataByConfig() => resetBuyState();
}
