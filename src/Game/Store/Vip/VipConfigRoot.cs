namespace Game.Store;

/// <summary>All VIP levels.</summary>
public sealed class VipConfigRoot : SimpleConfigRoot<VipConfig>
{
    /// <summary>By the type of the perk.</summary>
    public Dictionary<string, VipSkillDescConfig> skillDescDict { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        skillDescDict = (parameters.dictionaryValue("skillDesc") ?? [])
            .ToDictionary(static entry => entry.Key, static entry => VipSkillDescConfig.Read(entry.Value));
        var introduced = 0;
        VipConfig? before = null;
        foreach (var level in configList)
        {
            level.Follow(before, ref introduced);
            foreach (var skill in level.skillList)
                skill.Words = skillDescDict.GetValueOrDefault(skill.type);
            before = level;
        }
    }

    /// <summary>The chance that this level gives the chest's best pool; -1 for none. The server uses it.</summary>
    public float FinalRateOf(int level, int chestId) =>
        VipChestRateSkill.TypeFor(chestId) is { } type && getConfig(level)?.Perk(type) is { } perk ? (float)perk.value : -1;
}
