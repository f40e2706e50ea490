/*
 * Two int constants, 0 and 2; no name stands for 1.
 */
namespace Game.Battle;

public static class UnitDotStatus
{
    public const int None = 0;
    public const int Stay = 2;
}
