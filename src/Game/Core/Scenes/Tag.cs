/*
 * Gives the skill tags as string constants, each with the same text as its name, and no two alike.
 * Keep the texts distinct when adding one, since two equal strings could not be told apart.
 */
namespace Game.Core;

/// <summary>Tags by which units find, trigger and remove their skills.</summary>
public static class Tag
{
    public const string Animate = "Animate";
    public const string Display = "Display";
    /// <summary>
    /// Contains the text of Display, as HealthDisplay does, so only a comparison of the whole
    /// string separates them.
    /// </summary>
    public const string MixDisplay = "MixDisplay";
    public const string Counter = "Counter";
    public const string Rage = "Rage";
    /// <summary>
    /// A separate tag: an exact comparison with Rage does not match it.
    /// </summary>
    public const string Rage2 = "Rage2";
    public const string Dodge = "Dodge";
    public const string Locus = "Locus";
    public const string Freeze = "Freeze";
    public const string Dot = "Dot";
    public const string Shield = "Shield";
    public const string Convert = "Convert";
    public const string Split = "Split";
    public const string Leave = "Leave";
    public const string Skin = "Skin";
    public const string Talk = "Talk";
    public const string Stun = "Stun";
    public const string Dig = "Dig";
    public const string Revive = "Revive";
    public const string AI = "AI";
    public const string Survive = "Survive";
    public const string Lock = "Lock";
    public const string HealthDisplay = "HealthDisplay";
    public const string StageSkill = "StageSkill";
}
