namespace Game.Battle;

/// <summary>A possession of the player whose skill runs on the hero, such as a book. The skill gets it as the parameter "ins".</summary>
public abstract class HeroSkillGain
{
    public Hero hero { get; protected set; } = null!;

    /// <summary>Whether the skill runs.</summary>
    public bool existSkill { get; protected set; }

    /// <summary>Shadows of the hero, and partners that only attack, bring no skills of their own.</summary>
    protected bool MayRun => !hero.isShadow && !hero.isAIOnlyAtk;

    /// <summary>Starts the skill, unless it runs already.</summary>
    protected void StartSkill(string className, string tag)
    {
        if (existSkill)
            return;

        existSkill = true;
        hero.triggerSkillInterval(className, tag, needReset: true, new() { ["ins"] = this });
    }

    protected void StopSkill(string tag)
    {
        if (!existSkill)
            return;

        existSkill = false;
        hero.removeSkillByTag(tag);
    }
}
