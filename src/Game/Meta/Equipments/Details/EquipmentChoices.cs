/*
 * Builds the lists of pieces for the item window and the texts that go with them. OfKind serves a
 * window opened for one kind of equipment, ForSlot a window opened for a slot with tabs. Both
 * order pieces by Rank, a single number in which the weightier criteria have the larger factors.
 */
namespace Game.Meta;

/// <summary>What the item window lists, and in which order.</summary>
public static class EquipmentChoices
{
    /// <summary>
    /// The pieces of the kind come first, by rank; those of the other tie kinds follow in their
    /// stored order. Except keeps the kind from being listed twice when it is a tie kind itself.
    /// </summary>
    public static List<EquipmentInstance> OfKind(EducationData hub, EquipmentData kind) =>
        [.. kind.instanceDatas.OrderByDescending(Rank), .. PiecesOf(hub.equipmentDataRoot.TieDataList.Except([kind]))];

    public static List<EquipmentInstance> ForSlot(EducationData hub, int type, int school)
    {
        var pieces = hub.getEquipmentInstances(type, school, considerShowType: true);
        // For weapons these extra kinds are added on every tab, for other types just on the Common
        // and All tabs.
        if (type == Equipment.Weapon || school is WeaponCategory.Common or WeaponCategory.All)
            pieces.AddRange(PiecesOf([.. hub.equipmentDataRoot.BLGDataList, .. hub.equipmentDataRoot.TieDataList]));
        return [.. pieces.OrderByDescending(Rank)];
    }

    public static string NameOfTab(int school) => LocalizedUtils.StringForKey(WeaponCategory.GetNameById(school));

    /// <summary>The text in place of an empty list: where the player can get such equipment.</summary>
    public static string WhereToFind(int type, int school) => (type, school) switch
    {
        (Equipment.Weapon, _) => LocalizedUtils.Format(
            "你还没有获得过任何{0}，前往[color=#ff6600]藏宝阁[/color]开启宝箱可获得更多{0}。", NameOfTab(school)),
        (_, WeaponCategory.All) => LocalizedUtils.Format(
            "你还没有获得过任何{0}，前往[color=#ff6600]达叔商店[/color]，或通过[color=#ff6600]神秘试练[/color]，可获得更多{0}。",
            Equipment.GetNameById(type)),
        _ => LocalizedUtils.Format(
            "你还没有获得过任何{0}加成的{1}，前往[color=#ff6600]达叔商店[/color]，或通过[color=#ff6600]神秘试练[/color]，可获得更多{1}。",
            NameOfTab(school), Equipment.GetNameById(type)),
    };

    private static IEnumerable<EquipmentInstance> PiecesOf(IEnumerable<EquipmentData> kinds) =>
        kinds.SelectMany(static kind => kind.instanceDatas);

    /// <summary>
    /// Worn, quality id 4, quality 3, type 1, weaponType 2 and level 20 give 10,000,000 + 1,000,000
    /// + 400,000 + 30,000 - 1,000 - 200 + 20 = 11,428,820. A factor decides only while the terms
    /// below it differ by less: a level gap above 100 outweighs one step of weaponType.
    /// </summary>
    private static long Rank(EquipmentInstance piece) => (piece.isMaterial ? 0 : 10_000_000L) + (piece.equiped ? 1_000_000 : 0)
        + 100_000 * piece.config.quality.id + 10_000 * piece.quality - 1_000 * piece.config.type - 100 * piece.config.weaponType
        + piece.level;
}
