/*
 * Counts weapon hits and, once there are enough, interrupts the phases of FoeRelativeDull with a
 * run. The status None stands for the run: unitOnAttackedEvent sets it and starts Clock, and
 * Update ends it by going back to Prepare.
 */
namespace Game.Battle;

/// <summary>
/// The pause of a mother foe: after enough hits she leaves one of her brood behind and runs. Her rest isn't interrupted.
/// </summary>
public class FoeMumDull : FoeRelativeDull
{
    private int _curHitCount;

    public FoeMumDullConfig? dullConfig => config as FoeMumDullConfig;

    public override bool canMix => !Runs;

    private bool Runs => baseStatus == FoeRelativeDullStatus.None;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        _curHitCount = 0;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (!Runs)
            return;

        // The run counts as rest, so Prepare may be over as soon as it begins again.
        enemy.updateDullDelay(dt);
        if (!Clock.Passed(dt))
            return;

        enemy.removeLinearVelocity();
        enemy.resetDirection();
        baseStatus = FoeRelativeDullStatus.Prepare;
    }

    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        base.unitOnAttackedEvent(unit, parameters);
        // Hits during the rest or a run still count but trigger nothing. With a triggerCount of 3,
        // three hits in the rest make the first hit after it start the run.
        if (dullConfig is not { } mum || !parameters.IsByWeapon || ++_curHitCount < mum.triggerCount
            || Runs || isStateOver || baseStatus == FoeRelativeDullStatus.Prepare)
            return;

        _curHitCount = 0;
        baseStatus = FoeRelativeDullStatus.None;
        Clock.Start(FoeMumRun.Begin(enemy, mum.enemyId, mum.runSpeed));
    }
}
