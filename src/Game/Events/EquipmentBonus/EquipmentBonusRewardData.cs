namespace Game.Events;

/// <summary>The reward of one step on one line.</summary>
public sealed class EquipmentBonusRewardData : UnitSimpleData<SimpleRewardListConfig>
{
    public const int StatusLocked = 0, StatusUnlocked = 1, StatusClaimed = 2;

    public event Action? statusUpdateEvent;

    public int status { get; private set; }

    public SimpleRewardListConfig reward => config;

    public bool unlockReward() => status == StatusLocked && Become(StatusUnlocked);

    public bool claimReward() => Become(StatusClaimed);

    public void reset() => Become(StatusLocked);

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("status", status);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = parameters.intValue("status");
    }

    private bool Become(int next)
    {
        if (status == next)
            return false;

        status = next;
        statusUpdateEvent?.Invoke();
        return true;
    }
}
