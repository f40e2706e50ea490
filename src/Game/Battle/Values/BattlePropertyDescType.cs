namespace Game.Battle;

/// <summary>How the player reads a property's value.</summary>
public enum BattlePropertyDescType
{
    Normal,
    Percentage,
}
