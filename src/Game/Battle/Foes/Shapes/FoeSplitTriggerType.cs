/*
 * FoeSplitSkill compares the configured type with these names, so an event starts a split only
 * under its own name.
 */
namespace Game.Battle;

/// <summary>What makes a foe split.</summary>
public static class FoeSplitTriggerType
{
    public const string time = "time";
    public const string death = "death";
    public const string attackCount = "attackCount";
    public const string hurtCount = "hurtCount";
    public const string attackSequence = "attackSequence";
}
