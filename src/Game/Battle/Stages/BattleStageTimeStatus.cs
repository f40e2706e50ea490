namespace Game.Battle;

/// <summary>The phases of a stage's clock.</summary>
public enum BattleStageTimeStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Timeout = 3,
    Over = 4,
}
