/*
 * Combines a set with its bonus at a chosen level and words that bonus for the screens. Call
 * reloadByConfig first, which passes the set's bonus on to the skill, and then upgradeLevel; the
 * descriptions are put together afresh at each read.
 */
namespace Game.Meta;

/// <summary>A set with its bonus at one level.</summary>
public sealed class EquipmentSuitInstance : UnitSimpleData<EquipmentSuitConfig>
{
    public EquipmentSuitSkillInstance skill { get; } = new();

    public string name => LocalizedUtils.StringForKey(config.name);

    public string localizedDesc => WithCondition(skill.localizedDesc);

    public string nextDesc => WithCondition(skill.nextDesc);

    public void upgradeLevel(int level = 1, bool replace = false) => skill.upgradeLevel(level, replace);

    protected override void reloadDataByConfig()
    {
        base.reloadDataByConfig();
        // A set without a bonus gets an empty one, so the descriptions never meet a null config.
        skill.reloadByConfig(config.skill ?? new EquipmentSuitSkillConfig());
    }

    private string WithCondition(string bonus) =>
        config.weaponTypeDesc is { } weapon ? LocalizedUtils.Format("{0}, {1}", weapon, bonus) : bonus;
}
