namespace Game.Battle;

/// <summary>The phases of a stage.</summary>
public static class BattleStageObjectStatus
{
    public const int None = 0;
    public const int Prepare = 1;

    /// <summary>Foes come.</summary>
    public const int Stay = 2;

    /// <summary>All foes have come, and some are left.</summary>
    public const int StayOver = 3;

    /// <summary>All foes are gone.</summary>
    public const int Over = 4;
}
