namespace Game.Meta;

/// <summary>How the item windows write and say things.</summary>
internal static class PieceTexts
{
    public static string Value(string property, double value) =>
        BattleProperty.getPropertyDescType(property) != 0 ? LongConvert.rateString(value) : ObjectConvert.toMPString(value);

    /// <summary>Shows a source sentence as a toast.</summary>
    public static void Tell(string sentence, params object[] values) => Global.Instance.showNoticeInformationNodeByString(
        values.Length == 0 ? LocalizedUtils.StringForKey(sentence) : LocalizedUtils.Format(sentence, values), Vector2.Zero);

    /// <returns>Whether there is a refusal.</returns>
    public static bool Refuses(string? refusal)
    {
        if (refusal != null)
            Tell(refusal);
        return refusal != null;
    }

    /// <summary>Why it can't be used up, as a source sentence; none if it can.</summary>
    public static string? RefusalOfSpare(EquipmentInstance spare) => spare switch
    {
        { deleted: true } => "所选材料无效，请关闭窗口后重新尝试",
        { isProtected: true } => "该装备已被锁定,不能作为材料",
        { equiped: true } => "该装备已被穿戴,不能作为材料",
        _ => null,
    };

    /// <summary>Asked again at the last moment: a chosen spare can be locked from its description.</summary>
    public static string? RefusalOfRaising(EquipmentInstance piece, IEnumerable<EquipmentInstance> spares) => piece.deleted
        ? "此装备已失效，请关闭窗口后重新尝试"
        : spares.Select(RefusalOfSpare).FirstOrDefault(static refusal => refusal != null);
}
