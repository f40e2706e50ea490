/*
 * Narrows the double result to float, keeping about seven significant digits.
 */
namespace Game.Battle;

partial class MultiplyObjectByDouble
{
    public float floatResult => (float)result;
}
