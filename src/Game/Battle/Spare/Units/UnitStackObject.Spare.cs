/*
 * Resets the stack and its count together, so units already out are no longer counted.
 */
namespace Game.Battle;

partial class UnitStackObject
{
    public void clear()
    {
        stack.Clear();
        count = 0;
    }
}
