namespace Game.Battle;

/// <summary>Blows can knock it down between its charges, unless its configuration says no.</summary>
public class FoeDashAttack5 : FoeDashAttack3
{
    public override void runPrepareAction()
    {
        base.runPrepareAction();
        enemy.disableHitFlyByState = config.ignoreHitfly;
    }
}
