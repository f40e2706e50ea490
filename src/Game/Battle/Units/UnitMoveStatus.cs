namespace Game.Battle;

public enum UnitMoveStatus
{
    None = 0,

    /// <summary>The unit moves by its own speed.</summary>
    Stay = 1,

    /// <summary>The unit is being knocked back.</summary>
    Back = 2,
}
