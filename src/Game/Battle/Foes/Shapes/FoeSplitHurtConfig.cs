/*
 * FoeSplitSkill reads this for timed splits: after count hits, the clock moves on by time.
 */
namespace Game.Battle;

public sealed partial class FoeSplitHurtConfig : NSConfigObject
{
    [Read] public float time { get; private set; }

    [Read] public int count { get; private set; }
}
