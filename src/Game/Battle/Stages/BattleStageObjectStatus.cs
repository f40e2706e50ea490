namespace Game.Battle;

/// <summary>What a stage is at.</summary>
public static class BattleStageObjectStatus
{
    public const int None = 0;
    public const int Prepare = 1;

    /// <summary>Foes come.</summary>
    public const int Stay = 2;

    /// <summary>All have come, some are left.</summary>
    public const int StayOver = 3;

    /// <summary>All are gone.</summary>
    public const int Over = 4;
}
