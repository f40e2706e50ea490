/*
 * Ties one BlessData to a skill on the hero. After startWithUnit the skill follows two things, the
 * blessing's active state and the start and end of trials, until stop ends both the listening and
 * the skill.
 */
namespace Game.Meta;

/// <summary>A blessing on the hero. Its skill runs while it is active, except in trials and on copies of the hero.</summary>
public sealed class BlessIns : HeroSkillGain, IHeroGain
{
    private readonly Scope scope = new();

    public BlessData data { get; private set; } = null!;

    /// <summary>One of <see cref="BlessSourceType"/>.</summary>
    public string? source { get; private set; }

    public BlessConfig config => data.config;

    public string tag => $"BlessSkill{config.id}";

    public string skillKey => string.IsNullOrEmpty(config.className) ? tag : config.className;

    public void startWithUnit(Hero hero, BlessData data, string source)
    {
        (this.hero, this.data, this.source, existSkill) = (hero, data, source, false);
        // Nothing is listened to in this case, so a later activation doesn't start the skill
        // either.
        if (!MayRun)
            return;

        addSkill();
        scope.Listen(data, it => it.blessActiveChangeEvent += () =>
        {
            if (it.active)
                addSkill();
            else
                removeSkill();
        });
        scope.Listen(hero.battleObject, it =>
        {
            it.trialStartEvent += removeSkill;
            it.trialStopEvent += addSkill;
        });
    }

    public void addSkill()
    {
        // Checked at each call, because the blessing may have ended during the trial whose end
        // calls this.
        if (data.active && MayRun)
            StartSkill(skillKey, tag);
    }

    public void removeSkill() => StopSkill(tag);

    public void stop()
    {
        // The listeners go first, so that no event can start the skill again.
        scope.Clear();
        removeSkill();
    }
}
