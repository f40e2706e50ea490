/*
 * Numbers the stages of owning a skin, ascending from locked to selected.
 */
namespace Game.Battle;

public static class SkinStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
    public const int Get = 2;
    public const int Selected = 3;
}
