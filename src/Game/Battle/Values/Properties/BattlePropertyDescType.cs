namespace Game.Battle;

/// <summary>How a property's value is displayed.</summary>
public enum BattlePropertyDescType
{
    Normal,
    Percentage,
}
