namespace Game.Battle;

/// <summary>The phases of the clock of a whole trial.</summary>
public enum BattleChapterTimeStatus
{
    None = 0,

    /// <summary>Waits for the first foe.</summary>
    Prepare = 1,

    Stay = 2,
    Over = 3,
}
