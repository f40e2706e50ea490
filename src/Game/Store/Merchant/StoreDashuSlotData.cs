namespace Game.Store;

/// <summary>A place on the merchant's shelf.</summary>
public sealed class DashuSlotConfig : NSConfigObject
{
    /// <summary>The best stage that opens it; 0 for open from the start.</summary>
    public int stage { get; private set; }

    /// <summary>Gems that open it earlier; negative where they can't.</summary>
    public double cost { get; private set; }

    public int pool { get; private set; }

    /// <summary>1 or 2: its item is sold at that price only. -1 leaves it to the shelf.</summary>
    public int costIndex { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        stage = parameters.intValue("stage");
        cost = parameters.doubleValue("gem");
        pool = parameters.intValue("pool");
        costIndex = parameters.intValue("costIndex", IC.NotFound);
    }
}

/// <summary>Whether the player has opened a place on the merchant's shelf.</summary>
public sealed class StoreDashuSlotData : UnitSimpleData<DashuSlotConfig>
{
    public event Action<EducationData, StoreDashuSlotData>? unlockEvent;

    public bool isUnlock { get; private set; }

    public int stage => config.stage;

    public double cost => config.cost;

    /// <returns>Whether it was closed.</returns>
    public bool unlock(EducationData educationData)
    {
        if (isUnlock)
            return false;

        isUnlock = true;
        unlockEvent?.Invoke(educationData, this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData["isUnlock"] = isUnlock;
        return base.toCacheData();
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        isUnlock = stage == 0;
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        isUnlock = parameters.boolValue("isUnlock", stage == 0);
    }
}
