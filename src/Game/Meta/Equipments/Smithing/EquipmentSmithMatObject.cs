namespace Game.Meta;

/// <summary>
/// One requirement of the next smith level, and the spares that the player has chosen for it. The spares store the choice, so it
/// survives closing the window.
/// </summary>
/// <param name="index">The position among the requirements of that level, from 1.</param>
public sealed class EquipmentSmithMatObject(
    EquipmentInstance smithed, EquipmentSmithUpgradeMaterialBaseConfig mcon, int index, List<EquipmentInstance> insts)
{
    public EquipmentSmithUpgradeMaterialBaseConfig mcon { get; } = mcon;

    public int index { get; } = index;

    /// <summary>All pieces that fit.</summary>
    public List<EquipmentInstance> insts { get; } = insts;

    /// <summary>The chosen spares. Those locked or worn since the choice no longer count.</summary>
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

    /// <summary>The least valuable pieces first, copies of the smithed piece last.</summary>
    public IEnumerable<EquipmentInstance> CheapestFirst() => insts.OrderBy(spare => (
        Kinship(spare.config), spare.config.smithConfig == null ? -1 : spare.smithLevel, spare.totalSkillLevel, spare.quality, spare.level,
        spare.config.id));

    /// <returns>Why the spare can't be chosen, as a source sentence; null if it can.</returns>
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

    /// <summary>Chooses spares in the given order until the requirement is met.</summary>
    public void FillFrom(IEnumerable<EquipmentInstance> offered)
    {
        foreach (var spare in offered)
        {
            if (RefusalOf(spare) == null && !materialList.Contains(spare))
                Choose(spare);
        }
    }

    private static bool IsFree(EquipmentInstance spare) => PieceTexts.RefusalOfSpare(spare) == null;

    private int Kinship(EquipmentConfig kind) => kind.id == smithed.config.id ? 3
        : (smithed.config.isWeapon ? kind.weaponType == smithed.config.weaponType : kind.type == smithed.config.type) ? 2
        : 1;
}
