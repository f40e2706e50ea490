using Game.Core;
using Game.Data;

namespace Game.Meta.Equipments;

/// <summary>All that the player has of one kind of equipment, and the pieces that make another one.</summary>
public partial class EquipmentData : SimpleDataByInstanceByDict<EquipmentConfig, EquipmentInstance>
{
    private int _chipStatus;

    public event Action<EquipmentData>? chipStatusChangeEvent;

    public event Action<EquipmentData>? chipCountChangeEvent;

    /// <summary>With the count before and after.</summary>
    public event Action<EquipmentData, int, int>? chipCountChangeDetailEvent;

    /// <summary>The first one.</summary>
    public event Action? obtainedEvent;

    public event Action<EquipmentData>? favorChangeEvent;

    /// <summary>One of <see cref="EquipmentChipStatus"/>.</summary>
    public int chipStatus
    {
        get => _chipStatus;
        set
        {
            if (_chipStatus == value)
                return;

            _chipStatus = value;
            chipStatusChangeEvent?.Invoke(this);
        }
    }

    public int chipCnt { get; private set; }

    /// <summary>There was one already.</summary>
    public bool obtained { get; private set; }

    public bool favor { get; private set; }

    public bool chipObtained => chipStatus > EquipmentChipStatus.Unobtained;

    public string name => LocalizedUtils.StringForKey(config.name);

    public string chipName => config.chipName;

    public bool isMaterial => config.isMaterial;

    public override EquipmentInstance addInstanceData()
    {
        var instance = base.addInstanceData();
        instance.equipmentData = this;
        SortByWorth();
        if (!obtained)
        {
            obtained = true;
            obtainedEvent?.Invoke();
        }

        return instance;
    }

    public void addChip(int cnt)
    {
        if (chipStatus == EquipmentChipStatus.Unobtained)
            chipStatus = EquipmentChipStatus.New;
        ChangeChips(cnt);
    }

    /// <summary>Who takes them looks first whether there are enough.</summary>
    public void removeChip(int cnt) => ChangeChips(-cnt);

    public bool viewChip()
    {
        if (chipStatus != EquipmentChipStatus.New)
            return false;

        chipStatus = EquipmentChipStatus.Obtained;
        return true;
    }

    public bool checkChipEnough() => chipCnt >= config.chip;

    public bool setFavor(bool result)
    {
        if (favor == result)
            return false;

        favor = result;
        favorChangeEvent?.Invoke(this);
        return true;
    }

    public override Dictionary<string, object?> toCacheData()
    {
        cacheData.setInt("chipCnt", chipCnt);
        cacheData.setBool("obt", obtained);
        cacheData.setBool("favor", favor);
        cacheData.setInt("cs", chipStatus);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        chipCnt = parameters.intValue("chipCnt");
        obtained = parameters.boolValue("obt", instanceCount > 0);
        favor = parameters.boolValue("favor");
        _chipStatus = parameters.intValue("cs", chipCnt < 1 ? EquipmentChipStatus.Unobtained : EquipmentChipStatus.Obtained);
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var instance in instanceDatas)
            instance.equipmentData = this;
        SortByWorth();
    }

    private void SortByWorth() =>
        instanceDatas.Sort(static (a, b) => (b.quality * 1000 + b.level).CompareTo(a.quality * 1000 + a.level));

    private void ChangeChips(int by)
    {
        var before = chipCnt;
        chipCnt += by;
        chipCountChangeEvent?.Invoke(this);
        chipCountChangeDetailEvent?.Invoke(this, before, chipCnt);
    }
}
