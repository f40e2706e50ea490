/*
 * Clears one bit of the type set: src 2 turns binary 0110 into 0010.
 */
namespace Game.Battle;

partial class HurtParameters
{
    public void removeHurtType(int src) => type &= ~(1 << src);
}
