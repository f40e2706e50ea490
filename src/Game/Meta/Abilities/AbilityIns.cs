using EducationUI;

namespace Game.Meta;

/// <summary>An ability in battle: runs its skill on the hero.</summary>
public sealed class AbilityIns : HeroSkillGain
{
    public AbilityData data { get; private set; } = null!;

    public AbilityConfig config => data.config;

    public string key => $"Ability{config.id}";

    /// <summary>The class name of the ability's skill, and its tag.</summary>
    public string skillKey => $"AbilitySkill{config.id}";

    public EducationData mainData => hero.mainData;

    public EducationNode mainNode => hero.mainNode;

    public void startWithUnit(Hero hero, AbilityData data, bool isTrial = false)
    {
        (this.hero, this.data, existSkill) = (hero, data, false);
        addSkill();
    }

    public void addSkill() => StartSkill(skillKey, skillKey);

    public void removeSkill() => StopSkill(skillKey);

    /// <param name="reset">Also resets the ability's status and level.</param>
    public void stop(bool reset = false)
    {
        if (reset)
            mainData.resetAbility(data);
        removeSkill();
    }
}

/// <summary>An ability that the player has chosen in this run, with its level.</summary>
public sealed partial class AbilityParamIns : UnitCacheData
{
    public AbilityParamIns() { }

    public AbilityParamIns(int id, int level) => reloadByValue(id, level);

    [Read] public int level { get; private set; }

    public void reloadByValue(int id, int level = 1) => (this.id, this.level) = (id, level);

    public override Dictionary<string, object?> toCacheData() => new() { ["id"] = id, ["level"] = level };
}
