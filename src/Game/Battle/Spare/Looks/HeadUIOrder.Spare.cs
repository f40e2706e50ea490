/*
 * Adds the place of ClearBuff to the head UI's order numbers.
 */
namespace Game.Battle;

partial class HeadUIOrder
{
    public const int ClearBuff = 2;
}
