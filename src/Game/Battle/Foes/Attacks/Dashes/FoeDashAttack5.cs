namespace Game.Battle;

/// <summary>Charges between which hits can launch the foe into the air, unless <c>ignoreHitfly</c> is set.</summary>
public class FoeDashAttack5 : FoeDashAttack3
{
    public override void runPrepareAction()
    {
        base.runPrepareAction();
        enemy.disableHitFlyByState = config.ignoreHitfly;
    }
}
