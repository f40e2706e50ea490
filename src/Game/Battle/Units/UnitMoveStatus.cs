namespace Game.Battle;

public static class UnitMoveStatus
{
    public const int None = 0;

    /// <summary>The unit moves by its own speed.</summary>
    public const int Stay = 1;

    /// <summary>The unit is being knocked back.</summary>
    public const int Back = 2;
}
