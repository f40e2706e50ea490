namespace Game.Modes;

public enum TourDiceAutoStatus { Lock, Unlock }

/// <summary>Whether the player has built enough to unlock the automatic roll.</summary>
public sealed class TourDiceAutoData : UnitSimpleData<TourDiceAutoConfig>
{
    public event Action? statusChangeAction;

    public TourDiceAutoStatus status { get; private set; }

    public bool unlockByPartLevel(int currentPartLevel)
    {
        if (status != TourDiceAutoStatus.Lock || currentPartLevel < config.unlockPartLevel)
            return false;

        status = TourDiceAutoStatus.Unlock;
        statusChangeAction?.Invoke();
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["s"] = (int)status;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        status = (TourDiceAutoStatus)parameters.intValue("s");
    }
}
