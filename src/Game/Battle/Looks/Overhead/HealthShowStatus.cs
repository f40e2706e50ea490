namespace Game.Battle;

public static class HealthShowStatus
{
    public const int None = 0;

    /// <summary>The bar is shown for a while after a hit.</summary>
    public const int Stay = 1;
}
