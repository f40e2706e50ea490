namespace Game.Meta;

/// <summary>The spares that are picked to raise a piece's skills, and what they are worth.</summary>
public sealed class SkillFeed(EquipmentInstance piece, List<IEquipmentSkillInstance> skillList)
{
    private const int MostAtOnce = 5;

    public EquipmentInstance Piece => piece;

    public List<EquipmentInstance> Picks { get; } = [];

    /// <summary>It came with one to four stars, so skill material counts twice.</summary>
    public bool isSpecial => piece.config.quality.id is >= EquipmentQuality.Q1 and <= EquipmentQuality.Q4;

    public int maxMaterialCount => (int)Math.Min(skillList.Sum(static skill => (long)skill.maxLevel - skill.level), MostAtOnce);

    /// <summary>The levels that the picks bring.</summary>
    public int upgradeCount => Picks.Sum(spare => isSpecial && (spare.config.isJTXT || spare.config.isCPJTXT) ? 2 : 1);

    public bool ReachesTop => piece.totalSkillLevel + upgradeCount >= piece.maxTotalSkillLevel;
}
