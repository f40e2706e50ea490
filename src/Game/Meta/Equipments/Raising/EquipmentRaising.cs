namespace Game.Meta;

/// <summary>Which pieces can be used to give another one a star or a skill level.</summary>
public static class EquipmentRaising
{
    /// <summary>Why these spares can't give the piece a star, as a source sentence; null if they can.</summary>
    public static string? RefusalOfStar(EquipmentInstance piece, List<EquipmentInstance> spares)
    {
        if (piece.quality >= EquipmentQuality.Max)
            return "已是最高品质";
        if (spares.Distinct().Count(spare => spare != piece && !spare.deleted) < Math.Max(spares.Count, SparesForStar(piece)))
            return "同等装备数目不够";

        return spares.Exists(spare => spare.config.category != piece.config.category && !spare.config.isBLG) ? "有不同等装备" : null;
    }

    public static int SparesForStar(EquipmentInstance piece) => piece.quality + 1;

    /// <summary>What can raise the piece's skills: copies of it, lowest level first, then materials, weakest first.</summary>
    /// <param name="onlyFree">Leaves out worn and locked pieces.</param>
    public static List<EquipmentInstance> SkillMaterials(EquipmentInstance piece, EquipmentDataRoot root, bool onlyFree)
    {
        var takesWeak = piece.config.quality.id <= EquipmentQuality.Q4;
        EquipmentData?[] kinds = piece.config switch
        {
            { isWeapon: true } when takesWeak => [root.CPWQJTXTData, root.CPJTXTData, root.WQJTXTData, root.JTXTData],
            { isWeapon: true } => [root.WQJTXTData, root.JTXTData],
            { isAcc: true } when takesWeak => [root.CPPSJTXTData, root.CPJTXTData, root.PSJTXTData, root.JTXTData],
            { isAcc: true } => [root.PSJTXTData, root.JTXTData],
            _ => [],
        };
        return [.. Copies(piece).Concat(kinds.SelectMany(static kind => kind?.instanceDatas ?? []))
            .Where(other => !onlyFree || !(other.equiped || other.isProtected))];
    }

    /// <summary>The player's other pieces of the same kind, lowest level first.</summary>
    public static List<EquipmentInstance> Copies(EquipmentInstance piece) =>
        [.. (piece.equipmentData?.instanceDatas ?? []).Where(other => other != piece).OrderBy(static other => other.level)];

    /// <summary>Adds each level to a random one of these skills, until all are at their top level.</summary>
    /// <returns>The levels that each has gained.</returns>
    public static Dictionary<IEquipmentSkillInstance, int> RaiseSkills(
        EquipmentInstance piece, List<IEquipmentSkillInstance> raisable, int count)
    {
        var gained = new Dictionary<IEquipmentSkillInstance, int>();
        for (; count > 0 && raisable.getRandomOne() is { } skill; count--)
        {
            skill.upgradeLevel();
            piece.onUpgradeSkill();
            gained[skill] = gained.GetValueOrDefault(skill) + 1;
            if (skill.level >= skill.maxLevel)
                raisable.Remove(skill);
        }

        return gained;
    }
}
