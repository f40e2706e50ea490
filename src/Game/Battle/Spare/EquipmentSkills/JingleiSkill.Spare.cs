/*
 * Treats whatever is not in the left area as right.
 */
namespace Game.Battle;

partial class JingleiSkill
{
    public bool inRightArea => !inLeftArea;
}
