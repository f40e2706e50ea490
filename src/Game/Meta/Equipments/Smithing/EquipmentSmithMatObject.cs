namespace Game.Meta;

/// <summary>
/// One requirement of a piece's next level, and the spares that the player has chosen for it. A choice is a mark on the spare, so it
/// outlasts the window.
/// </summary>
/// <param name="index">Among the requirements of that level, from 1.</param>
public sealed class EquipmentSmithMatObject(
    EquipmentInstance smithed, EquipmentSmithUpgradeMaterialBaseConfig mcon, int index, List<EquipmentInstance> insts)
{
    public EquipmentSmithUpgradeMaterialBaseConfig mcon { get; } = mcon;

    public int index { get; } = index;

    /// <summary>All that fit.</summary>
    public List<EquipmentInstance> insts { get; } = insts;

    /// <summary>The chosen ones. What was locked or put on since it was marked no longer counts.</summary>
    public List<EquipmentInstance> materialList { get; } =
        [.. insts.Where(spare => spare.checkBeSelectedByEquipmentInstance(smithed.uniqueKey, index)
            && IsFree(spare)).Take(mcon.cnt)];

    public int selectCount => materialList.Count;

    public int needCount => mcon.cnt;

    public bool isFull => selectCount >= needCount;

    public static List<EquipmentSmithMatObject> SlotsFor(EquipmentInstance smithed, EducationData hub) =>
    [
        .. (smithed.NextSmithMaterials?.mats ?? []).Select((requirement, i) =>
            new EquipmentSmithMatObject(smithed, requirement, i + 1, hub.getSmithUpgradeMaterials(smithed, requirement))),
    ];

    /// <summary>What the player would miss least comes first, copies of the smithed piece last.</summary>
    public IEnumerable<EquipmentInstance> CheapestFirst() => insts.OrderBy(spare => (
        Kinship(spare.config), spare.config.smithConfig == null ? -1 : spare.smithLevel, spare.totalSkillLevel, spare.quality, spare.level,
        spare.config.id));

    /// <returns>Why it cannot be chosen, as a source sentence; none when it can.</returns>
    public string? RefusalOf(EquipmentInstance spare) => isFull ? "该类型材料的数量已经足够" : PieceTexts.RefusalOfSpare(spare);

    public void Choose(EquipmentInstance spare)
    {
        materialList.Add(spare);
        spare.addBeSelectedByEquipmentInstance(smithed.uniqueKey, index);
    }

    public void Drop(EquipmentInstance spare)
    {
        materialList.Remove(spare);
        spare.removeBeSelectedByEquipmentInstance(smithed.uniqueKey);
    }

    /// <summary>Takes the first ones until it is full, but never a favourite.</summary>
    public void FillFrom(IEnumerable<EquipmentInstance> offered)
    {
        foreach (var spare in offered)
        {
            if (RefusalOf(spare) == null && !materialList.Contains(spare) && spare.equipmentData is not { favor: true })
                Choose(spare);
        }
    }

    private static bool IsFree(EquipmentInstance spare) => PieceTexts.RefusalOfSpare(spare) == null;

    private int Kinship(EquipmentConfig kind) => kind.id == smithed.config.id ? 3
        : (smithed.config.isWeapon ? kind.weaponType == smithed.config.weaponType : kind.type == smithed.config.type) ? 2
        : 1;
}
