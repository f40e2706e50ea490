using System.Globalization;
using EquipmentUI;

namespace Game.Meta;

/// <summary>A value that a new star changes: its name, its value now and its value with the star.</summary>
public sealed record EquipmentUpgradeLabelData(string desc, string value1, string value2)
{
    /// <summary>The new star takes from it: a piece begins again at level 1.</summary>
    public bool isLess { get; init; }

    public static List<EquipmentUpgradeLabelData> ForNextStar(EquipmentInstance piece) =>
    [
        Numbers("最大等级", piece.maxLevel, piece.nextQualityObj?.maxLevel ?? piece.maxLevel),
        Numbers("等级", piece.level, 1),
        .. piece.propertyList.Select(given => Property(piece, given.Key)).Where(static row => row.value1 != row.value2),
    ];

    public static void Show(EquipmentStarPropertyLabel row, EquipmentUpgradeLabelData line)
    {
        (row.titleLabel.Text, row.valueLabel1.Text, row.valueLabel2.Text) = line;
        row.isLess.SelectedIndex = line.isLess ? 1 : 0;
    }

    private static EquipmentUpgradeLabelData Numbers(string title, int now, int then) =>
        new(LocalizedUtils.StringForKey(title), now.ToString(CultureInfo.InvariantCulture),
            then.ToString(CultureInfo.InvariantCulture))
        { isLess = then < now };

    private static EquipmentUpgradeLabelData Property(EquipmentInstance piece, string key) => new(
        piece.getPropertyTitle(key),
        PieceTexts.Value(key, piece.getProperty(key)),
        piece.isMaxQuality
            ? LocalizedUtils.StringForKey("最大")
            : PieceTexts.Value(key, piece.getNextProperty(key, byLv: false, byQu: true)));
}
