namespace Game.Meta;

/// <summary>How much the player has of one resource.</summary>
public sealed partial class ResourceData : UnitSimpleData<ResourceConfig>, IObject, IObjectCount
{
    /// <summary>Raised after every change, even if the limit has kept the count the same.</summary>
    public event Action<ResourceData>? countChangeEvent;

    public event Action<ResourceData>? chipStatusChangeEvent;

    public double count { get; private set; }

    /// <summary>The part of the count that is still flying to its counter on screen. It can't be spent yet.</summary>
    public double tempCount { get; set; }

    /// <summary>The sum of everything that the player has ever got.</summary>
    public double totalCount { get; private set; }

    [Saved("cs")] public EquipmentChipStatus chipStatus { get; private set; }

    public double showCount => count - tempCount;

    public bool isChip => ResourceConvert.isChip(id);

    public ObjectConfig? objectConfig => config.objectConfig;

    /// <summary>Sets the count. All other changes go through this method.</summary>
    /// <param name="addCount">The amount to add to the total, even if the limit cuts the count.</param>
    public void reloadCount(double count, double addCount)
    {
        if (!double.IsFinite(count))
        {
            Log.Error($"在变更资源{id}时发生错误");
            return;
        }

        var before = this.count;
        this.count = config.limit > 0 ? Math.Min(count, config.limit) : count;
        totalCount += addCount;
        if (isChip && this.count > before)
            addChip(this.count - before);
        countChangeEvent?.Invoke(this);
    }

    public void reset() => count = tempCount = 0;

    public bool checkEnough(double cost) => checkEnough(cost, false);

    public bool checkEnough(double cost, bool considerTempResource) => getLackCount(cost, considerTempResource) <= 0;

    public double getLackCount(double cost) => getLackCount(cost, false);

    public double getLackCount(double cost, bool considerTempResource) =>
        Math.Max(0, cost - (considerTempResource ? count : showCount));

    public void addChip(double cnt)
    {
        if (chipStatus == EquipmentChipStatus.Unobtained)
            ChangeChipStatus(EquipmentChipStatus.New);
    }

    /// <summary>Does nothing: chips that the player has once had stay marked as known.</summary>
    public void removeChip(double cnt) { }

    /// <returns>False if the player has seen the chips before.</returns>
    public bool viewChip()
    {
        if (chipStatus != EquipmentChipStatus.New)
            return false;

        ChangeChipStatus(EquipmentChipStatus.Obtained);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setDouble("count", count);
        cacheData["tc"] = totalCount;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        tempCount = 0;
        count = parameters.doubleValue("count");
        totalCount = parameters.doubleValue("tc", count);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        tempCount = 0;
        chipStatus = EquipmentChipStatus.Unobtained;
        totalCount = count = config.count;
    }

    private void ChangeChipStatus(EquipmentChipStatus status)
    {
        chipStatus = status;
        chipStatusChangeEvent?.Invoke(this);
    }
}
