namespace Game.Events;

/// <summary>Whether the luxury track is bought in this cycle, and by which order.</summary>
public sealed class TrialBonusBuyData : UnitSimpleData<TrialBonusBuyConfig>
{
    public const int StatusNotBought = 0, StatusBought = 1;

    public override int id => (int)config.RewardType;

    public int status { get; private set; }

    public int iapOrderId { get; private set; } = -1;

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

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        cacheData.setInt("iapOrderId", iapOrderId, -1);
        return base.toCacheData();
    }

    protected override void reloadDataByConfig() => resetBuyState();

    protected override void reloadDataByData(Dictionary<string, object?>? parameters) =>
        (status, iapOrderId) = (parameters.intValue("status"), parameters.intValue("iapOrderId", -1));
}
