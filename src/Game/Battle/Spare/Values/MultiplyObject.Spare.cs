/*
 * Empties ps before calling reset, which therefore runs with no entries left.
 */
namespace Game.Battle;

partial class MultiplyObject<T>
{
    public void clear()
    {
        ps.Clear();
        reset();
    }
}
