namespace Game.Battle;

public static class FoeSummonBackStatus
{
    public const int None = 0;

    /// <summary>The foe has called its company back.</summary>
    public const int Stay = 1;
}
