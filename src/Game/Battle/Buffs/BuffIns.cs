using EducationUI;

namespace Game.Battle;

/// <summary>A buff that the hero has in this battle.</summary>
public sealed class BuffIns : IHeroGain
{
    private const string SkillPrefix = "BuffSkill";

    public Hero hero { get; private set; } = null!;

    public BuffData data { get; private set; } = null!;

    /// <summary>Whether the buff's skill is running on the hero.</summary>
    public bool existSkill { get; private set; }

    public BuffConfig config => data.config;

    public string key => $"buff{config.id}";

    public string tag => $"{SkillPrefix}{config.id}";

    /// <summary>The skill's class name.</summary>
    public string skillKey => string.IsNullOrEmpty(config.className) ? tag : config.className;

    public EducationData mainData => hero.mainData;

    public EducationNode mainNode => hero.mainNode;

    public UnitManager unitMgr => hero.unitMgr;

    public void startWithUnit(Hero hero, BuffData data)
    {
        this.hero = hero;
        this.data = data;
        existSkill = false;
        addSkill();
    }

    public void addSkill()
    {
        if (existSkill)
            return;

        existSkill = true;
        var parameters = DataUtils.Instance.popDict();
        parameters["ins"] = this;
        hero.triggerSkillInterval(skillKey, tag, needReset: true, parameters);
    }

    public void removeSkill()
    {
        if (!existSkill)
            return;

        existSkill = false;
        hero.removeSkillByTag(tag);
    }

    public void stop() => removeSkill();
}
