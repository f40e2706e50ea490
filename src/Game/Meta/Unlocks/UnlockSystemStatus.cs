namespace Game.Meta.Unlocks;

public static class UnlockSystemStatus
{
    public const int Lock = 0;
    public const int Unlock = 1;
}
