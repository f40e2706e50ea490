/*
 * Turns a number of hits into a back step: HasHadEnough checks the count, Burst gets the velocity
 * and the animation's length, and AfterBurst goes to Stay, where the foe comes nearer, instead of
 * Prepare.
 */
namespace Game.Battle;

/// <summary>A pause in which the foe dashes backwards after enough hits.</summary>
public class FoeFastDull : FoeBaseBurstDull
{
    public FoeFastDullConfig? dullConfig => config as FoeFastDullConfig;

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        if (dullConfig is not { } fast || !HasHadEnough(fast.triggerCount))
            return;

        enemy.timeScaleRate = 1;
        Burst(fast.fastSpeed * FoeBursts.TurnForBackStep(enemy, range), enemy.playBackAnime());
    }

    protected override void AfterBurst() => baseStatus = FoeRelativeDullStatus.Stay;
}
