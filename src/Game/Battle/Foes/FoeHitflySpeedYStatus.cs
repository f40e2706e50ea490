/*
 * Names three vertical phases; None is zero, thus the default.
 */
namespace Game.Battle.Foes;

public enum FoeHitflySpeedYStatus
{
    None,
    Up,
    Down,
}
