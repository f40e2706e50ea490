/*
 * Repeats wind-up, dash and strike until every entry of config.Dashes has been used. AimedDash
 * supplies the times, the velocity and the aim, while this class passes it the status changes and
 * the frame time. _currentCount ties them together: it is the index of the coming dash during a
 * wind-up, and one more than the index of the running dash after that.
 */
namespace Game.Battle;

/// <summary>
/// The late traveller makes a series of dashes. The mark of each follows the hero at first, so that he has to step aside late.
/// </summary>
public sealed class Foe25Attack1 : FoeAttack
{
    public new Foe25Attack1Config config => (Foe25Attack1Config)base.config;

    public override Vector2 speed => Dash.Velocity;

    protected override bool KeepsFacing => false;

    protected override bool MovesByTime => true;

    private AimedDash Dash => field ??= new AimedDash(this, guarded: 5);

    /// <summary>Index of the strike that began last.</summary>
    private int Strike => _currentCount - 1;

    public override void runPrepareAction()
    {
        BeginFirmWindUp();
        Clock.Start(Dash.WindUp(config.Dashes, _currentCount));
    }

    public override void updatePrepareAction(float dt)
    {
        Dash.Follow(dt);
        base.updatePrepareAction(dt);
    }

    public override void playAttackAnime() => Clock.Start(Dash.Strike(config.Dashes, Strike));

    /// <summary>
    /// With three dashes, counts 1 and 2 lead back to a wind-up, and count 3 ends the attack.
    /// </summary>
    public override void runStayOverAction() =>
        status = _currentCount < config.Dashes.Count ? FoeAttackStatus.Prepare : FoeAttackStatus.Over;

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updatePosition(speed * dt, attackTarget, dt, ignoreTarget: true);

    public override void FoeMoveObject_SetOver()
    {
        base.FoeMoveObject_SetOver();
        triggerAtk();
    }

    public override void atkMoveStop()
    {
        base.atkMoveStop();
        triggerAtk();
    }

    public override void eventAtkTrigger()
    {
        enemyData.addCooldownIndex();
        Dash.Beat(config.Dashes, Strike);
        triggerAtk();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() =>
        StrikeIf(target => enemy.inAttackRange(target, config.Dashes.ranges[Strike], config.rangeType));

    /// <summary>
    /// The end of the movement, its stop event and the attack trigger all lead here. TakeHit
    /// decides whether a call may strike; a refused call changes nothing.
    /// </summary>
    private void triggerAtk()
    {
        if (!Dash.TakeHit(_moveObject!))
            return;

        FoeAttackAtkObject_TriggerAttackEvent();
        if (attackCountOver)
            warningObject.hideWarning();
    }
}
