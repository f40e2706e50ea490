namespace Game.Meta;

/// <summary>The player's pieces of one set. Not saved: it is derived from his equipment.</summary>
public sealed class EquipmentSuitData : UnitSimpleData<EquipmentSuitConfig>
{
    private int leastStars;

    /// <summary>The set's members by equipment type, see <see cref="Equipment"/>.</summary>
    public Dictionary<int, EquipmentData> datas { get; } = [];

    public Dictionary<int, EquipmentData> datasByEquipId { get; } = [];

    /// <summary>The best pieces that <see cref="getCurrentSuitInstances"/> found, by equipment type.</summary>
    public Dictionary<int, EquipmentInstance> suitInstances { get; } = [];

    /// <summary>The level of the bonus with <see cref="suitInstances"/>; -1 for none.</summary>
    public int suitLevel { get; private set; } = IC.NotFound;

    /// <summary>Whether pieces of the set have changed since the last search.</summary>
    public bool suitDirty { get; set; } = true;

    /// <summary>The loadout of the last search.</summary>
    public int suitId { get; private set; } = IC.NotFound;

    /// <summary>What <see cref="suitInstances"/> are worth together.</summary>
    public double Strength => suitInstances.Values.Sum(static piece => piece.autoEquipValue2);

    public string name => LocalizedUtils.StringForKey(config.name);

    public int maxLevel => LevelTable.MaxLevel(config.skill?.upgrade);

    /// <summary>Finds the pieces of this set that the loadout could wear without taking any from another loadout.</summary>
    /// <param name="weaponStars">Leaves out a weapon with fewer stars.</param>
    public void getCurrentSuitInstances(HeroSuitData suitData, int weaponStars = 0)
    {
        if (suitId == suitData.id && leastStars == weaponStars && !suitDirty)
            return;

        (suitId, leastStars, suitDirty) = (suitData.id, weaponStars, false);
        suitInstances.Clear();
        foreach (var (type, member) in datas)
        {
            if (member.instanceDatas.Where(CanWear).MaxBy(static piece => piece.autoEquipValue2) is { } best)
                suitInstances[type] = best;
        }

        suitLevel = Math.Min(EquipmentSuit.LevelFor(suitInstances.Count), maxLevel);
        if (suitLevel == IC.NotFound)
            suitInstances.Clear();

        bool CanWear(EquipmentInstance piece) => piece.IsFreeFor(suitId) && (!piece.config.isWeapon || piece.quality >= weaponStars);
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
