/*
 * Runs a leader's attack as a chain of statuses. Prepare waits until nobody in the company flies
 * or reels, and PrepareOver sends the company away and starts the clock. Stay and StayOver then
 * alternate, one shot for each interval, until the clock runs out. WaitingOver holds until the
 * company is gone, Appear calls it back, and Over ends the attack once all of them move.
 */
namespace Game.Battle;

/// <summary>The leader's company vanishes, the leader shoots at the target meanwhile, and then the company comes back.</summary>
[StatusType<FoeGroupAttackStatus>]
public partial class FoeGroupAttack : FoeBaseGroupAttack
{
    private float _curBulletDelay;

    public new FoeGroupAttackConfig config => (FoeGroupAttackConfig)base.config;

    public override bool CallsCompanyBack => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeGroupAttackStatus.PrepareOver] = SendAway;
        // Coming back from a shot restarts only the shot delay; the clock that SendAway started
        // runs on.
        statusActions[FoeGroupAttackStatus.Stay] = () => _curBulletDelay = 0;
        statusActions[FoeGroupAttackStatus.StayOver] = Shoot;
        statusActions[FoeGroupAttackStatus.Appear] = CallBack;
        statusActions[FoeGroupAttackStatus.Over] = runOverAction;
        updateActions[FoeGroupAttackStatus.Prepare] = _ =>
        {
            if (!AnyFliesOrReels())
                baseStatus = FoeGroupAttackStatus.PrepareOver;
        };
        updateActions[FoeGroupAttackStatus.Stay] = dt =>
        {
            _curBulletDelay += dt;
            // The clock is tested first, so it wins when both run out together: with atkTime 3 and
            // interval 1, shots fall at about 1 and 2, none at 3.
            if (Clock.Passed(dt))
                baseStatus = FoeGroupAttackStatus.WaitingOver;
            else if (_curBulletDelay >= config.interval)
                baseStatus = FoeGroupAttackStatus.StayOver;
        };
        updateActions[FoeGroupAttackStatus.WaitingOver] = _ =>
        {
            if (enemy.CompanyIsGone)
                baseStatus = FoeGroupAttackStatus.Appear;
        };
        updateActions[FoeGroupAttackStatus.Appear] = _ =>
        {
            if (enemy.AllOfCompanyDo(Move))
                baseStatus = FoeGroupAttackStatus.Over;
        };
    }

    public override void prepare() => baseStatus = FoeGroupAttackStatus.Prepare;

    private void SendAway()
    {
        enemy.SendCompanyAway();
        Clock.Start(config.atkTime);
        baseStatus = FoeGroupAttackStatus.Stay;
    }

    private void Shoot()
    {
        // Without a bullet or a target the shot is skipped, but the status still returns to Stay.
        if (config.bulletConfig is { } bullet && attackTarget is { } target)
            enemy.createBullet(createBulletInstance(bullet, target.footCenter));
        baseStatus = FoeGroupAttackStatus.Stay;
    }

    private void CallBack()
    {
        enemy.resetPos();
        foreach (var foe in enemy.avatarFoes.Array)
            foe.enterPrepareState();
    }
}

public enum FoeGroupAttackStatus
{
    None = 0,
    Prepare = 1,
    PrepareOver = 2,
    Stay = 3,
    StayOver = 4,
    WaitingOver = 5,
    Appear = 6,
    Over = 7,
}
