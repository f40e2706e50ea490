namespace Game.Battle;

/// <summary>
/// Breaks the ground of the whole field, and takes a share of its target's health wherever the target stands. The broken ground is an effect
/// of its own: it stays when the bullet is removed, so that a hero who falls sees why.
/// </summary>
public sealed class FieldBurstBullet : Foe90Bullet1
{
    public override UnitHurtParameters getHurtParameters(Unit unit) => ByHealth(base.getHurtParameters(unit));

    protected override void PlayImpact()
    {
        GameSoundManager.playSFX("FistHitGround", 1);
        battleScene.downEffectNode.PutFigure("foe_quake", bodyCenter, SortingLayer.GroundEffect)?.runRemoveActionByAnimationAsINode("skill1");
        INodeAction.runDeadWeakShakeAction(battleNode);
    }
}
