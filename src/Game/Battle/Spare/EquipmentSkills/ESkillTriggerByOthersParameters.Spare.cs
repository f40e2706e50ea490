/*
 * Adds a skill id to the trigger's parameters, 0 until set.
 */
namespace Game.Battle;

partial class ESkillTriggerByOthersParameters
{
    public int skillId { get; set; }
}
