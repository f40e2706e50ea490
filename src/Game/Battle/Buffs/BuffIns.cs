/*
 * Ties a chosen buff to the hero by starting and stopping its skill. startWithUnit must come
 * first, since the keys for both steps are read from data.
 */
namespace Game.Battle;

/// <summary>A buff that the hero has in this battle.</summary>
public sealed partial class BuffIns : HeroSkillGain, IHeroGain
{
    private const string SkillPrefix = "BuffSkill";

    public BuffData data { get; private set; } = null!;

    public BuffConfig config => data.config;

    /// <summary>
    /// Built from the row's id, so buffs that share a className still have separate tags to stop
    /// by.
    /// </summary>
    public string tag => $"{SkillPrefix}{config.id}";

    /// <summary>The skill's class name.</summary>
    public string skillKey => string.IsNullOrEmpty(config.className) ? tag : config.className;

    public void startWithUnit(Hero hero, BuffData data)
    {
        this.hero = hero;
        this.data = data;
        existSkill = false;
        addSkill();
    }

    public void addSkill() => StartSkill(skillKey, tag);

    public void removeSkill() => StopSkill(tag);

    public void stop() => removeSkill();
}
