namespace Game.Battle;

/// <summary>The phases of a stage's clock.</summary>
public static class BattleStageTimeStatus
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Stay = 2;
    public const int Timeout = 3;
    public const int Over = 4;
}
