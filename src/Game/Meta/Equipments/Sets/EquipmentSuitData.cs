namespace Game.Meta;

/// <summary>What the player has of a set. Nothing of it is saved: it follows from his equipment.</summary>
public sealed class EquipmentSuitData : UnitSimpleData<EquipmentSuitConfig>
{
    /// <summary>Its members, by what they are: one of <see cref="Equipment"/>.</summary>
    public Dictionary<int, EquipmentData> datas { get; } = [];

    public Dictionary<int, EquipmentData> datasByEquipId { get; } = [];

    /// <summary>The best pieces that <see cref="getCurrentSuitInstances"/> found, by what they are.</summary>
    public Dictionary<int, EquipmentInstance> suitInstances { get; } = [];

    /// <summary>The bonus that these would bring; -1 is none.</summary>
    public int suitLevel { get; private set; } = IC.NotFound;

    /// <summary>Its pieces have changed since.</summary>
    public bool suitDirty { get; set; } = true;

    /// <summary>For which of the hero's outfits they were looked for.</summary>
    public int suitId { get; private set; } = IC.NotFound;

    public string name => LocalizedUtils.StringForKey(config.name);

    public int maxLevel => LevelTable.MaxLevel(config.skill?.upgrade);

    /// <summary>Looks how much of the set this outfit could wear, without taking from another.</summary>
    public void getCurrentSuitInstances(HeroSuitData suitData)
    {
        if (suitId == suitData.id && !suitDirty)
            return;

        (suitId, suitDirty) = (suitData.id, false);
        suitInstances.Clear();
        foreach (var (type, member) in datas)
        {
            if (member.instanceDatas.Where(piece => piece.IsFreeFor(suitId)).MaxBy(static piece => piece.autoEquipValue2) is { } best)
                suitInstances[type] = best;
        }

        suitLevel = Math.Min(EquipmentSuit.LevelFor(suitInstances.Count), maxLevel);
        if (suitLevel == IC.NotFound)
            suitInstances.Clear();
    }

    public int getEquipmentCount(IEnumerable<EquipmentInstance> inses) =>
        inses.Count(piece => datasByEquipId.ContainsKey(piece.config.id));

    protected override void updateValue()
    {
        base.updateValue();
        foreach (var kind in config.equipmentCons)
        {
            if (EquipmentDataHandler.Instance.dataRoot?.getData(kind.id) is not { } member)
                continue;
            if (!datas.TryAdd(kind.type, member))
            {
                Log.Error($"EquipmentSuitData exist {kind.type}");
                continue;
            }

            member.suitData = this;
            datasByEquipId[kind.id] = member;
        }
    }
}
