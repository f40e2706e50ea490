/*
 * Clears only the claimed flag; saving is left to the caller.
 */
namespace Game.Meta;

partial class StageRewardData
{
    public void testUnClaim() => claimed = false;
}
