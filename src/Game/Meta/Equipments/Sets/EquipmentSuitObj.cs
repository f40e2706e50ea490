namespace Game.Meta;

/// <summary>A set of which the hero wears some pieces.</summary>
public sealed partial class EquipmentSuitObj
{
    public EquipmentSuitData suitData { get; private set; } = null!;

    /// <summary>The set's bonus; null before <see cref="initInstance"/>.</summary>
    public EquipmentSuitInstance? instance { get; private set; }

    public int count { get; private set; }

    /// <summary>The level of the bonus; -1 for none.</summary>
    public int level => EquipmentSuit.LevelFor(count);

    public string text => LocalizedUtils.Format("{0}加成({1}/{2})", suitData.name, count, suitData.datas.Count);

    /// <summary>Whether the set belongs to the weapon's school. Screens name no bonus of another school's set.</summary>
    public bool IsFor(EquipmentInstance? weapon) => weapon?.config.weaponType == suitData.config.weaponType;

    public void reloadByInstances(EquipmentSuitData suitData, IEnumerable<EquipmentInstance> inses)
    {
        this.suitData = suitData;
        count = suitData.getEquipmentCount(inses);
    }

    public void initInstance()
    {
        instance = new EquipmentSuitInstance();
        instance.reloadByConfig(suitData.config);
        instance.upgradeLevel(level, replace: true);
    }
}
