namespace Game.Meta;

/// <summary>The spares picked to raise a piece's skills, and how many levels they bring.</summary>
public sealed class SkillFeed(EquipmentInstance piece, List<IEquipmentSkillInstance> skillList)
{
    private const int MostAtOnce = 5;

    public EquipmentInstance Piece => piece;

    public List<EquipmentInstance> Picks { get; } = [];

    /// <summary>Whether skill material brings two levels: for equipment that has one to four stars from the start.</summary>
    public bool isSpecial => piece.config.quality.id is >= EquipmentQuality.Q1 and <= EquipmentQuality.Q4;

    public int maxMaterialCount => (int)Math.Min(skillList.Sum(static skill => (long)skill.maxLevel - skill.level), MostAtOnce);

    /// <summary>The number of skill levels that the picked spares bring.</summary>
    public int upgradeCount => Picks.Sum(spare => isSpecial && (spare.config.isJTXT || spare.config.isCPJTXT) ? 2 : 1);

    public bool ReachesTop => piece.totalSkillLevel + upgradeCount >= piece.maxTotalSkillLevel;
}
