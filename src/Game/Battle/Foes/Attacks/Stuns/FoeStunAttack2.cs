namespace Game.Battle;

/// <summary>A stamp: the ground cracks and shakes with it.</summary>
public class FoeStunAttack2 : FoeStunAttack
{
    /// <summary>The range for which the crack is drawn.</summary>
    private const float CrackWidth = 20;

    public override void eventAtkTrigger()
    {
        base.eventAtkTrigger();
        if (config.groundEffect
            && battleScene.downEffectNode.PutFigure("eft_skill_40", enemy.footCenter, SortingLayer.GroundEffect) is { } crack)
        {
            crack.scale = config.range / CrackWidth;
            crack.scaleX *= enemy.direction;
            crack.runRemoveActionByAnimationAsINode("skill2");
        }

        if (config.shakeAnime)
            INodeAction.runMuleShakeAction(battleScene.shakeContainer);
    }
}
