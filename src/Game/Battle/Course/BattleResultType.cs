namespace Game.Battle;

/// <summary>How a battle ended.</summary>
public enum BattleResultType
{
    None = 0,
    Succ = 1,
    Fail = 2,
    TimeOut = 3,

    /// <summary>The player entered a trial.</summary>
    Force = 4,
}
