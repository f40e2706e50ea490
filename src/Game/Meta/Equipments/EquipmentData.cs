/*
 * Keeps the pieces of one kind sorted by worth, together with the chip count, the chip status and
 * the favourite mark. Adding or removing a piece marks the kind's set as dirty, and chip changes
 * pass through ChangeChips, which raises both count events. One subscription to the weapon type's
 * data serves all pieces: updateValue renews it and clean ends it. Loading writes the status field
 * directly and so raises no status event.
 */
namespace Game.Meta;

/// <summary>The player's pieces and chips of one kind of equipment.</summary>
public sealed partial class EquipmentData : SimpleDataByInstanceByDict<EquipmentConfig, EquipmentInstance>
{
    private EquipmentChipStatus _chipStatus;
    /// <summary>
    /// The object that the level-up handler is attached to, kept so that the handler is detached
    /// from that same object.
    /// </summary>
    private WeaponData? mastery;

    public event Action<EquipmentData>? chipStatusChangeEvent;

    public event Action<EquipmentData>? chipCountChangeEvent;

    /// <summary>The numbers are the count before and after.</summary>
    public event Action<EquipmentData, int, int>? chipCountChangeDetailEvent;

    /// <summary>Raised when the player gets his first piece of this kind.</summary>
    public event Action? obtainedEvent;

    public event Action<EquipmentData>? favorChangeEvent;

    public EquipmentChipStatus chipStatus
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

    [Saved] public int chipCnt { get; private set; }

    /// <summary>Whether the player has ever had a piece of this kind.</summary>
    public bool obtained { get; private set; }

    [Saved] public bool favor { get; private set; }

    /// <summary>The set that this kind belongs to.</summary>
    public EquipmentSuitData? suitData { get; set; }

    /// <summary>
    /// Relies on Unobtained being the lowest status.
    /// </summary>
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
            // Set before the event, so listeners already read true. Removing the last piece
            // doesn't reset it.
            obtained = true;
            obtainedEvent?.Invoke();
        }

        setSuitDirty();
        return instance;
    }

    public override void removeInstanceData(EquipmentInstance instanceData)
    {
        base.removeInstanceData(instanceData);
        setSuitDirty();
    }

    public void setSuitDirty() => suitData?.suitDirty = true;

    public override void clean()
    {
        base.clean();
        mastery?.upgradeLevelAction -= weapon_upgradeLevelAction;
        instanceDatas.ForEach(static instance => instance.clean());
    }

    /// <summary>
    /// The status changes before the count, so status listeners still see the old chipCnt. Only an
    /// Unobtained kind becomes New; more chips for an Obtained one don't mark it again, and
    /// spending all chips leaves the status alone.
    /// </summary>
    public void addChip(int cnt)
    {
        if (chipStatus == EquipmentChipStatus.Unobtained)
            chipStatus = EquipmentChipStatus.New;
        ChangeChips(cnt);
    }

    /// <summary>Does not check the count; the caller does.</summary>
    public void removeChip(int cnt) => ChangeChips(-cnt);

    /// <summary>
    /// True only when the status went from New to Obtained, which tells the caller whether anything
    /// changed.
    /// </summary>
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
        // These two carry no Saved attribute, so they are written by hand; reloadDataByData reads
        // the same keys.
        cacheData.setBool("obt", obtained);
        cacheData.setInt("cs", (int)chipStatus);
        return base.toCacheData();
    }

    protected override void reloadDataByData(Dictionary<string, object?>? parameters)
    {
        base.reloadDataByData(parameters);
        // Only a stored 0 leads to the "list" form; a missing key counts as 1.
        if (parameters.intValue("instId", 1) == 0)
            ReadOldList(parameters);
        // Without a stored value, owning a piece counts as obtained, so the pieces must be read
        // first.
        obtained = parameters.boolValue("obt", instanceCount > 0);
        // Without a stored status, 0 chips give Unobtained and 1 or more give Obtained, so nothing
        // shows up as New.
        _chipStatus = (EquipmentChipStatus)parameters.intValue("cs", chipCnt < 1 ? (int)EquipmentChipStatus.Unobtained : (int)EquipmentChipStatus.Obtained);
    }

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var instance in instanceDatas)
            instance.equipmentData = this;
        SortByWorth();

        // Subscribed here for all pieces, not by each piece: pieces made only for display would leave listeners behind.
        mastery?.upgradeLevelAction -= weapon_upgradeLevelAction;
        // Looked up anew at each update. The handler was detached just before, so repeated updates
        // don't make it run twice per level-up.
        mastery = WeaponDataHandler.Instance.dataRoot?.getData(config.weaponType);
        mastery?.upgradeLevelAction += weapon_upgradeLevelAction;
    }

    /// <summary>
    /// Walks the current list at each level-up, so pieces added after the subscription are covered
    /// as well.
    /// </summary>
    private void weapon_upgradeLevelAction(WeaponData weapon) => instanceDatas.ForEach(static instance => instance.UnlockSkills());

    private void ReadOldList(Dictionary<string, object?>? parameters)
    {
        foreach (var instance in (parameters.listValue("list") ?? []).OfType<Dictionary<string, object?>>().Select(Load))
            Add(instance.id, instance);
        // The next id must lie above those in use: ids 1, 2 and 5 with a maxId of 4 give 6. With
        // no pieces and no maxId it is 1.
        instId = Math.Max(parameters.intValue("maxId"), instances.Keys.DefaultIfEmpty().Max() + 1);
    }

    /// <summary>
    /// Best first, quality before level: quality 3 at level 20 (3020) precedes quality 2 at level
    /// 90 (2090). This holds while levels stay below 1000.
    /// </summary>
    private void SortByWorth() =>
        instanceDatas.Sort(static (a, b) => (b.quality * 1000 + b.level).CompareTo(a.quality * 1000 + a.level));

    /// <summary>
    /// The count is updated before either event. Going from 5 by -2, the detailed event carries 5
    /// and 3.
    /// </summary>
    private void ChangeChips(int by)
    {
        var before = chipCnt;
        chipCnt += by;
        chipCountChangeEvent?.Invoke(this);
        chipCountChangeDetailEvent?.Invoke(this, before, chipCnt);
    }
}
