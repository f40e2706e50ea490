namespace Game.Battle;

public static class UnitMoveStatus
{
    public const int None = 0;

    /// <summary>Goes its own way.</summary>
    public const int Stay = 1;

    /// <summary>Is being knocked back.</summary>
    public const int Back = 2;
}
