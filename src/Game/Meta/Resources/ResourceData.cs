namespace Game.Meta;

/// <summary>How much the player has of one resource.</summary>
public sealed class ResourceData : UnitSimpleData<ResourceConfig>, IObject, IObjectCount
{
    /// <summary>After every change, also one that the limit swallowed.</summary>
    public event Action<ResourceData>? countChangeEvent;

    public event Action<ResourceData>? chipStatusChangeEvent;

    public double count { get; private set; }

    /// <summary>The part of it that is still on its way to its counter on the screen. Nobody can spend it yet.</summary>
    public double tempCount { get; set; }

    /// <summary>All that he ever got.</summary>
    public double totalCount { get; private set; }

    /// <summary>One of <see cref="EquipmentChipStatus"/>.</summary>
    public int chipStatus { get; private set; }

    public double showCount => count - tempCount;

    public bool isChip => ResourceConvert.isChip(id);

    public ObjectConfig? objectConfig => config.objectConfig;

    /// <summary>The one way in which a count changes.</summary>
    /// <param name="addCount">Goes into the total, whatever the limit leaves of it.</param>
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

    /// <summary>A piece that the player had once stays known.</summary>
    public void removeChip(double cnt) { }

    /// <summary>False when he had seen it.</summary>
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
        cacheData.setInt("cs", chipStatus);
        cacheData["tc"] = totalCount;
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        tempCount = 0;
        count = parameters.doubleValue("count");
        chipStatus = parameters.intValue("cs");
        totalCount = parameters.doubleValue("tc", count);
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        tempCount = 0;
        chipStatus = EquipmentChipStatus.Unobtained;
        totalCount = count = config.count;
    }

    private void ChangeChipStatus(int status)
    {
        chipStatus = status;
        chipStatusChangeEvent?.Invoke(this);
    }
}
