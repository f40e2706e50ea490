namespace Game.Meta;

/// <summary>Sums up the chips that a chest or a bucket may give, such as "5-10 two-star sword chips".</summary>
internal static class ChipRangeText
{
    private static readonly Dictionary<string, string> Names = new()
    {
        ["cloth"] = "衣服碎片",
        ["sword"] = "剑碎片",
        ["blade"] = "刀碎片",
        ["weapon"] = "武器碎片",
        ["helmet"] = "帽子碎片",
        ["fist"] = "拳套碎片",
        ["wrist"] = "护腕碎片",
        ["boot"] = "鞋子碎片",
        ["stick"] = "棍碎片",
        ["ring"] = "戒指碎片",
        ["armor"] = "装备碎片",
    };

    /// <param name="rangeHidesStars">Where the amounts differ, their range stands in place of the stars.</param>
    /// <returns>Empty when none of the resources is a chip.</returns>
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
        var name = LocalizedUtils.StringForKey(Names.GetValueOrDefault(chips[0].Chip.type, ""));
        return $"{amount}[color=#ff6600]{stars}{name}[/color]";
    }

    public static string Stars(int lowest, int highest) =>
        lowest == highest ? LocalizedUtils.Format("{0}星", lowest) : LocalizedUtils.Format("{0}-{1}星", lowest, highest);
}
