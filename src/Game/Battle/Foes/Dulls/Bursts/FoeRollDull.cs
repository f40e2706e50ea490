/*
 * Lets two triggers start the same roll: Update adds up time towards the interval, and
 * unitOnAttackedEvent counts weapon hits. Roll picks the direction and hands it to Burst, and
 * AfterBurst turns the foe and returns it to the rest.
 */
namespace Game.Battle;

/// <summary>A pause in which the foe rolls away, at intervals or after enough hits.</summary>
public class FoeRollDull : FoeBaseBurstDull
{
    /// <summary>Seconds of all pauses since the last roll.</summary>
    private float _currentMoveDelay;

    public FoeRollDullConfig? dullConfig => config as FoeRollDullConfig;

    public override void Update(float dt)
    {
        base.Update(dt);
        // Time is added only while the foe neither rolls nor has finished, and only with an
        // interval above 0.
        if (!Bursts && !isStateOver && dullConfig is { interval: > 0 } rolls && (_currentMoveDelay += dt) >= rolls.interval)
            Roll();
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        // Hits in Prepare count but don't trigger, so the first weapon hit after the rest may
        // start the roll.
        if (dullConfig?.hurt is not { } patience || !parameters.IsByWeapon || ++_curHitCount < patience.count
            || Bursts || baseStatus == FoeRelativeDullStatus.Prepare)
            return;

        _curHitCount = 0;
        Roll();
    }

    protected void Roll()
    {
        _currentMoveDelay = 0;
        // The angles are dealt out by foeIndex, so members of a group can roll different ways.
        // Without angles, null is passed to Away.
        var radian = config is { angle.Count: > 0 } ? FloatConvert.toRadian(config.angle.Cycled(enemyData.foeIndex)) : (float?)null;
        var (way, cornered) = FoeBursts.Away(enemy, range, radian);
        Burst((dullConfig?.rollSpeed ?? 0) * way, cornered ? enemy.playRoll1Anime() : enemy.playRoll2Anime());
    }

    protected override void AfterBurst()
    {
        enemy.resetDirection();
        baseStatus = FoeRelativeDullStatus.Prepare;
    }
}
