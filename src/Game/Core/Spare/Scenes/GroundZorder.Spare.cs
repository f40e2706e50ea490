/*
 * Adds two drawing-order constants for the ground, one of them negative.
 */
namespace Game.Core;

partial class GroundZorder
{
    public const int StoneSa = -1;
    public const int JLGroundEffect = 5;
}
