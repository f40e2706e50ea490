/*
 * Holds a unit and the skill configuration handed to the constructor. The methods that remove,
 * update or stop skills change no state here.
 */
namespace Game.Battle;

/// <summary>The skills that run on one unit.</summary>
// TODO: skills
public sealed class SkillManager(Dictionary<string, SkillConfigObject> skillConfig)
{
    /// <summary>
    /// Null until an owner assigns it.
    /// </summary>
    public Unit? unit { get; set; }

    public Dictionary<string, SkillConfigObject> skillConfig { get; } = skillConfig;

    /// <summary>
    /// Returns null whatever the arguments are, so callers must cope with getting no skill.
    /// </summary>
    public SkillInterval? triggerSkillInterval(
        string className, string tag, bool needReset, Dictionary<string, object?>? parameters, int order = 0, bool needRemove = false) => null;

    public void removeSkillBySkill(Skill skill) { }

    public void removeSkillByTag(string tag) { }

    public void removeSkillsByTags(ISet<string> tags) { }

    public void removeSkillByPrefix(string tagPrefix) { }

    public void removeAllSkills(bool dispose) { }

    public void hurt(UnitHurtParameters parameters) { }

    public void cure(double count) { }

    public void update(float dt) { }

    public void midUpdate(float dt) { }

    public void fixedUpdate(float dt) { }

    public void stop(bool dispose) { }
}
