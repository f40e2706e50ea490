namespace Game.Battle;

/// <summary>A loadout: the equipment that the player has put together for the hero.</summary>
public partial class HeroSuitData : WornSuitData<HeroSuitConfig>
{
    [Saved] public HeroSuitStatus status { get; private set; }

    public Dictionary<int, HeroSuitSettingData> suitSettings { get; private set; } = null!;

    /// <summary>The places to remember a loadout, ordered by id.</summary>
    public List<HeroSuitSettingData> suitSettingList { get; private set; } = [];

    public HeroSuitData? prev { get; set; }

    /// <summary>The loadout to which the hero changes after this one.</summary>
    public HeroSuitData? next { get; set; }

    /// <summary>Whether to check again if the player owns something better to wear.</summary>
    public bool needAutoEquipRedPointDirty { get; set; }

    public bool needAutoEquipRedPoint { get; set; }

    /// <summary>A loadout of somebody else's pieces.</summary>
    public static HeroSuitData Of(IEnumerable<EquipmentInstance> pieces)
    {
        var suit = new HeroSuitData();
        foreach (var piece in pieces)
        {
            piece.unequip(); // it may still belong to an earlier loan
            suit.addEquipment(piece.config.type, piece);
        }

        return suit;
    }

    /// <summary>A copy with these pieces, to try them on. Null empties a slot.</summary>
    public HeroSuitData With(Dictionary<int, EquipmentInstance?> pieces)
    {
        var copy = new HeroSuitData { id = id };
        foreach (var slot in equipments.Keys.Union(pieces.Keys))
        {
            if (pieces.GetValueOrDefault(slot, getInstance(slot)) is { } piece)
                copy.equipments[slot] = piece;
        }

        copy.OnWornChanged();
        return copy;
    }

    public override void initialize()
    {
        base.initialize();
        needAutoEquipRedPointDirty = true;
        suitSettings = [];
    }

    public bool select() => Become(HeroSuitStatus.Select);

    public bool unselect() => Become(HeroSuitStatus.Unselect);

    /// <returns>False if the item already belongs to a loadout.</returns>
    public bool addEquipment(int slotId, EquipmentInstance instance)
    {
        if (instance.suitId != IC.NotFound)
        {
            Log.Error($"suit:{id}.addEquipment:{instance.suitId}.suitId is found");
            return false;
        }

        instance.suitId = id;
        instance.slotId = slotId;
        equipments[slotId] = instance;
        OnWornChanged();
        return true;
    }

    public bool removeEquipment(EquipmentInstance instance)
    {
        if (instance.suitId != id || instance.slotId == IC.NotFound)
            return false;

        equipments.Remove(instance.slotId);
        OnWornChanged();
        return true;
    }

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        status = id == 1 ? HeroSuitStatus.Select : HeroSuitStatus.Unselect;
    }

    protected override void Load(Dictionary<string, object?>? saved) =>
        loadUserDataByDict(saved, "suitSetting", suitSettings, config.suitSettings);

    protected override void updateValue()
    {
        base.updateValue();
        suitSettingList = suitSettings.ById();
    }

    private bool Become(HeroSuitStatus status)
    {
        if (this.status == status)
            return false;

        this.status = status;
        return true;
    }
}

public enum HeroSuitStatus
{
    Unselect = 0,
    Select = 1,
}
