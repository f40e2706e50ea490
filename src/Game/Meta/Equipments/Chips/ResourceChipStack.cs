/*
 * Presents one chip resource as a ChipStack. Count and merging go through the hub, while set size,
 * stars and kind come from the fixed EquipmentChip. Merging yields chests, not finished pieces.
 */
namespace Game.Meta;

/// <summary>Chips that make a random piece of their kind and stars.</summary>
public sealed class ResourceChipStack(EducationData hub, EquipmentChip chip) : ChipStack
{
    public override string Name => chip.name;

    /// <summary>
    /// Quality starts at 0, so a chip of quality 2 is described as 3 stars.
    /// </summary>
    public override string Desc =>
        LocalizedUtils.Format("花费{0}个碎片\n可随机获得1件{1}星{2}", chip.chip, chip.quality + 1, EquipmentChipType.GetDesc(chip.type));

    public override int Count => (int)hub.resourceShowCount(chip.resourceType);

    public override int Need => chip.chip;

    public override string BadgeKey => RedPointKey.resourceChip + chip.resourceType;

    public override void ShowOn(CommonUI.WeaponIconNode icon)
    {
        // Sets up the icon by hand, as there is no single equipment to load it from.
        icon.Clear();
        icon.setStar(chip.quality);
        icon.iconNode.Url = EquipmentChipType.getChipTypeInfo(chip.type)?.url ?? "";
    }

    public override void Bind(Scope scope, Action show) => scope.BindResource(chip.resourceType, show);

    public override void View() => hub.viewResourceChip(chip.resourceType);

    /// <summary>
    /// The hub returns null when the chips pay for no chest; callers get an empty list instead.
    /// </summary>
    public override SimpleRewardListConfig Merge(bool all) =>
        (all ? hub.addEquipmentChestsByChip(chip) : hub.addEquipmentChestByChip(chip)) ?? [];

    public override void TellShortage(EducationUI.EducationNode main) => main.ResourceNotEnough(chip.resourceType);
}
