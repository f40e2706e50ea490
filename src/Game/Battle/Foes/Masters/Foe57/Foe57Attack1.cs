/*
 * Replaces the strike with a leap whose speed, mark and timing come from one dash helper. The
 * wind-up aims it, the strike starts it, and the hit is tried at the strike event and when the
 * move stops or ends. Once a ring is set, the events go back to the base class.
 */
namespace Game.Battle;

/// <summary>
/// The bell founder leaps instead of striking. The mark of each leap follows the hero first. The bell rings after the last leap.
/// </summary>
public sealed class Foe57Attack1 : Foe57Attack
{
    public new Foe57Attack1Config config => (Foe57Attack1Config)base.config;

    public override Vector2 speed => Dash.Velocity;

    protected override bool MovesByTime => true;

    private AimedDash Dash => field ??= new AimedDash(this, guarded: 6);

    /// <summary>
    /// The strike runs after the count has gone up: at count 1 it uses entry 0, as its wind-up did.
    /// </summary>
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
        if (Ringing != null)
        {
            base.eventAtkTrigger();
            return;
        }

        enemyData.addCooldownIndex();
        if (attackCountOver)
            warningObject.hideWarning();
        Dash.Beat(config.Dashes, Strike);
        triggerAtk();
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent() => Ringing != null
        ? base.FoeAttackAtkObject_TriggerAttackEvent()
        : StrikeWithin(config.Dashes.ranges[Strike], config.rangeType);

    private void triggerAtk()
    {
        // Three callbacks can come here, and the dash decides whether a hit is due.
        if (Dash.TakeHit(_moveObject!))
            FoeAttackAtkObject_TriggerAttackEvent();
    }
}
