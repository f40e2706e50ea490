/*
 * Gives the two states of an unlockable feature as integer constants.
 */
namespace Game.Meta;

public static class UnlockSystemStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
}
