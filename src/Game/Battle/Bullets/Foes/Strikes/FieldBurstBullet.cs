namespace Game.Battle;

/// <summary>
/// Breaks the ground of the whole field, and takes a share of its target's health wherever the target stands: of what he has left, if his weapon
/// costs him a part. It also breaks his shields at once: they reach nearly half of his health, and would leave little of a burst. The broken
/// ground is an effect of its own: it stays when the bullet is removed, so that a hero who falls sees why.
/// </summary>
public sealed class FieldBurstBullet : Foe90Bullet1
{
    /// <summary>The most that a burst takes of a hero who has been given a second chance. Otherwise a chief in his rage would end it at once.</summary>
    private const float MostOfSecondChance = 0.08f;

    /// <summary>With its chief a burst loses its force. Otherwise he could fell the hero who has just beaten him.</summary>
    public override bool checkTriggerTargetDamage(Unit? unit) => instanceData.sourceUnit is { active: true } && base.checkTriggerTargetDamage(unit);

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var wound = ByHealth(base.getHurtParameters(unit));
        if (unit is Hero hero)
            wound.change = wound.change * hero.HealthKept - hero.shields.Sum(static shield => shield.Left);
        if (battleObject.stageObj.hasSecondChance)
            wound.change = Math.Max(wound.change, -MostOfSecondChance * wound.targetIns.maxHealth);
        return wound;
    }

    protected override void PlayImpact()
    {
        GameSoundManager.playSFX("FistHitGround", 1);
        battleScene.downEffectNode.PutFigure("foe_quake", bodyCenter, SortingLayer.GroundEffect)?.runRemoveActionByAnimationAsINode("skill1");
        INodeAction.runDeadWeakShakeAction(battleNode);
    }
}
