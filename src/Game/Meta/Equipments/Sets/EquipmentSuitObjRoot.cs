namespace Game.Meta;

/// <summary>The sets of which the hero wears pieces. Empty if he wears no weapon.</summary>
public sealed class EquipmentSuitObjRoot
{
    /// <summary>The tag of the hero's skill that applies the bonus.</summary>
    public string? tag { get; set; }

    /// <summary>The set whose bonus is active; null for none.</summary>
    public EquipmentSuitObj? targetObj { get; private set; }

    /// <summary>Without an active bonus: all sets of which the hero wears pieces, those with the most pieces first.</summary>
    public List<EquipmentSuitObj> showObjs { get; } = [];

    public Dictionary<EquipmentSuitData, EquipmentSuitObj> suitObjs { get; } = [];

    public void reload(IEnumerable<EquipmentIns> inses) =>
        reload([.. from piece in inses where piece.enabled select piece.instance]);

    public void reload(List<EquipmentInstance> inses)
    {
        clear();
        if (inses.Find(static piece => piece.config.isWeapon) == null)
            return;

        foreach (var set in inses.Select(static piece => piece.equipmentData?.suitData).OfType<EquipmentSuitData>().Distinct())
            (suitObjs[set] = new EquipmentSuitObj()).reloadByInstances(set, inses);

        var fullestFirst = suitObjs.Values.OrderByDescending(static worn => worn.count).ToList();
        if (fullestFirst is [{ count: >= EquipmentSuit.BaseCount } complete, ..])
            targetObj = complete;
        else
            showObjs.AddRange(fullestFirst);
    }

    public void clear()
    {
        targetObj = null;
        showObjs.Clear();
        suitObjs.Clear();
    }

    /// <returns>Whether both bring the same bonus.</returns>
    public bool compare(EquipmentSuitObjRoot? sr) =>
        targetObj != null && sr?.targetObj is { } other && other.suitData == targetObj.suitData && other.level == targetObj.level;

    public void initInstance() => targetObj?.initInstance();
}
