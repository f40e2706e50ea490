namespace Game.Meta;

/// <summary>Texts that the item windows share.</summary>
internal static class PieceTexts
{
    public static string Value(string property, double value) =>
        BattleProperty.getPropertyDescType(property) != 0 ? LongConvert.rateString(value) : ObjectConvert.toMPString(value);

    /// <summary>Shows the reason of a refusal as a toast.</summary>
    /// <returns>Whether there is a refusal.</returns>
    public static bool Refuses(string? refusal)
    {
        if (refusal != null)
            Toast.Show(refusal);
        return refusal != null;
    }

    /// <summary>Why a spare can't be used as material, as a source sentence; null if it can.</summary>
    public static string? RefusalOfSpare(EquipmentInstance spare) => spare switch
    {
        { deleted: true } => "所选材料无效，请关闭窗口后重新尝试",
        { isProtected: true } => "该装备已被锁定,不能作为材料",
        { equiped: true } => "该装备已被穿戴,不能作为材料",
        _ => null,
    };

    /// <summary>The last check before the spares are used: one may have been locked since it was chosen.</summary>
    public static string? RefusalOfRaising(EquipmentInstance piece, IEnumerable<EquipmentInstance> spares) => piece.deleted
        ? "此装备已失效，请关闭窗口后重新尝试"
        : spares.Select(RefusalOfSpare).FirstOrDefault(static refusal => refusal != null);
}
