/*
 * Adds stage settings and the collecting of internal force from foes.
 */
namespace Game.Battle;

partial class BattleStageObject
{
    public int bgId => bg.id;

    /// <summary>Whatever a kind of battle offers is chosen automatically.</summary>
    public virtual bool autoSelect => false;

    public float rewardHonorRate { get; protected set; }

    public virtual void collectInternalForce(Foe foe, double internalForce, LeaveBattleType leaveBattleType, bool needAni)
    {
        // The amount is credited at once, so the total doesn't wait for the animation that
        // follows.
        mainData.addInternalForce(internalForce);
        Fly(foe, mainNode.runBattleInternalForceCollectAnimation, alsoUnseen: true);
    }
}
