namespace Game.Meta;

/// <summary>Describes the chips that a chest or a bucket may give, such as "5-10 two-star sword chips".</summary>
internal static class ChipRangeText
{
    /// <param name="rangeHidesStars">If the amounts differ, shows their range in place of the stars.</param>
    /// <returns>Empty if none of the resources is a chip.</returns>
    public static string Describe(IEnumerable<(int Id, double Count)> resources, bool rangeHidesStars = false)
    {
        var chips = resources.Where(static one => ResourceConvert.isChip(one.Id))
            .Select(static one => (Chip: EquipmentChip.Objs[one.Id], one.Count)).ToList();
        if (chips.Count == 0)
            return "";

        var (least, most) = (chips.Min(static one => one.Count), chips.Max(static one => one.Count));
        var amount = least == most ? LocalizedUtils.Format("{0:0}个", least) : LocalizedUtils.Format("{0:0}-{1:0}个", least, most);
        var stars = Stars(chips.Min(static one => one.Chip.quality) + 1, chips.Max(static one => one.Chip.quality) + 1);
        if (rangeHidesStars && least != most)
            (amount, stars) = ("", amount);
        var name = EquipmentChipType.GetName(chips[0].Chip.type);
        return $"{amount}[color=#ff6600]{stars}{name}[/color]";
    }

    public static string Stars(int lowest, int highest) =>
        lowest == highest ? LocalizedUtils.Format("{0}星", lowest) : LocalizedUtils.Format("{0}-{1}星", lowest, highest);
}
