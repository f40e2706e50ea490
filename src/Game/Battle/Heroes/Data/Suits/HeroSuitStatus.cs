/*
 * Names the integers 0 and 1 for unselected and selected.
 */
namespace Game.Battle;

public static class HeroSuitStatus
{
    public const int Unselect = 0;
    public const int Select = 1;
}
