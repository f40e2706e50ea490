namespace Game.Meta;

/// <summary>Level, smith level and stars of a piece at one moment, for the statistics.</summary>
public readonly record struct EquipmentGrade(int Level, int SmithLevel, int Quality)
{
    public static EquipmentGrade Of(EquipmentInstance piece) => new(piece.level, piece.smithLevel, piece.quality);

    /// <summary>Reports the change from this grade to the piece's present one.</summary>
    public void ReportChange(EquipmentInstance piece, string reason) => StatManager.gt_equip_levelup(
        piece.config.type, piece.config.id, piece.config.name, piece.id,
        Level, piece.level, SmithLevel, piece.smithLevel, Quality, piece.quality, reason);
}
