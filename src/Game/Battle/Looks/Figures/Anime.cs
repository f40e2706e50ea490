/*
 * Holds the bare animation names, without the number of a side that UnitFacePrefix describes: Move
 * is "move", while side 2 of a figure has "2_move". The values must match the names in the
 * figures' data, so changing one requests another animation.
 */
namespace Game.Battle;

/// <summary>The names of the animations that figures of units can have.</summary>
public static partial class Anime
{
    public const string Prepare = "prepare";
    public const string Death = "death";
    public const string Dull = "dull";
    public const string Summon = "summon";
    public const string Hold = "hold";
    public const string Move = "move";
    public const string Atk = "atk";
    public const string Hurt = "hurt";
    public const string Skill = "skill";
    public const string Walk = "walk";
    public const string Away = "away";
    public const string Run = "run";
    public const string Sleep = "sleep";
    public const string Rest = "rest";
    public const string Dash = "dash";
    public const string Win = "win";
    public const string Appear = "appear";
    public const string Disappear = "disappear";
}
