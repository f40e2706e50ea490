namespace Game.Store;

/// <summary>A VIP level; its id is the level.</summary>
public sealed partial class VipConfig : NSConfigObject
{
    /// <summary>Given once. Each choice from a bucket is an entry of its own.</summary>
    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>The perks that this level adds, changes or removes.</summary>
    [Read("skills")] public List<VipSkillConfig> originSkillList { get; private set; } = [];

    /// <summary>All perks by type, including inherited ones.</summary>
    public Dictionary<string, VipSkillConfig> skills { get; } = [];

    /// <summary>All perks in display order: new ones, upgraded ones, the rest.</summary>
    public List<VipSkillConfig> skillList { get; private set; } = [];

    /// <summary>Points from this level to the next.</summary>
    [Read] public int upgradeCost { get; private set; }

    /// <summary>One of <see cref="VipSpecial"/>.</summary>
    public int special { get; private set; }

    public static int getSkillSortOrder(VipSkillConfig skill) => skill.index + (skill.isNew ? 0 : 20000) + (skill.isUpgrade ? 0 : 10000);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        reward = [.. parameters.objectValueByDict<SimpleRewardListConfig>("reward").SelectMany(OneByOne)];
        foreach (var skill in originSkillList)
            skills[skill.type] = skill;
    }

    /// <summary>The perk of this type, if the level has it.</summary>
    public VipSkillConfig? Perk(string type) => skills.GetValueOrDefault(type) is { delete: false } perk ? perk : null;

    /// <summary>Inherits the perks of the previous level. Called once after reading.</summary>
    /// <param name="introduced">Counts the new perks of all levels.</param>
    public void Follow(VipConfig? before, ref int introduced)
    {
        foreach (var kept in before?.skills.Values.Where(static skill => !skill.delete) ?? [])
            skills.TryAdd(kept.type, kept.Inherited());
        foreach (var skill in skills.Values)
        {
            skill.CompareWith(before?.Perk(skill.type), ref introduced);
            if (special == VipSpecial.None && (skill.isNew || skill.isUpgrade))
                special = VipSpecial.SpecialDict.GetValueOrDefault(skill.type);
        }

        special = reward.Select(VipSpecial.Of).LastOrDefault(static code => code != VipSpecial.None, special);
        skillList = [.. skills.Values.OrderBy(getSkillSortOrder)];
    }

    private static IEnumerable<SimpleRewardConfig> OneByOne(SimpleRewardConfig entry) =>
        entry is { rewardType: SimpleRewardType.Bucket, count: > 0 }
            ? Enumerable.Range(0, (int)Math.Ceiling(entry.count)).Select(_ => new SimpleRewardConfig(entry.rewardType, entry.rewardId, 1))
            : [entry];
}
