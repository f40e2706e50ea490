namespace Game.Battle;

/// <summary>How a battle ended.</summary>
public static class BattleResultType
{
    public const int None = 0;
    public const int Succ = 1;
    public const int Fail = 2;
    public const int TimeOut = 3;

    /// <summary>The player entered a trial.</summary>
    public const int Force = 4;
}
