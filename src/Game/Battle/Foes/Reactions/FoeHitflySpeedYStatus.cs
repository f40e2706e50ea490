/*
 * Tells FoeHitflySpeedObject whether speed shrinks to zero, grows downwards, or stays zero.
 */
namespace Game.Battle;

public enum FoeHitflySpeedYStatus
{
    None,
    Up,
    Down,
}
