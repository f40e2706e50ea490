/*
 * Adds the ShieldBuff priority, on a scale separate from HeadUIOrder.
 */
namespace Game.Battle;

partial class HeadUIPriority
{
    public const int ShieldBuff = 2;
}
