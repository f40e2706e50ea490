/*
 * Makes the company vanish and return through a chain of statuses. Prepare lasts at least
 * config.prepareTime and until each foe has agreed to go, Stay lasts config.atkTime, and
 * WaitingOver holds until the company is gone. Appear then calls the foes back and ends the
 * leader's part at once, without waiting for their strikes.
 */
namespace Game.Battle;

/// <summary>The leader's company vanishes, and comes back with a strike.</summary>
[StatusType<FoeGroupAttack2Status>]
public partial class FoeGroupAttack2 : FoeBaseGroupAttack
{
    public override bool CallsCompanyBack => true;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeGroupAttack2Status.Prepare] = () => Clock.Start(config.prepareTime);
        statusActions[FoeGroupAttack2Status.Stay] = () => Clock.Start(config.atkTime);
        statusActions[FoeGroupAttack2Status.Appear] = CallBack;
        statusActions[FoeGroupAttack2Status.Over] = runOverAction;
        updateActions[FoeGroupAttack2Status.Prepare] = SendAway;
        updateActions[FoeGroupAttack2Status.Stay] = dt =>
        {
            if (Clock.Passed(dt))
                baseStatus = FoeGroupAttack2Status.WaitingOver;
        };
        updateActions[FoeGroupAttack2Status.WaitingOver] = _ =>
        {
            if (enemy.CompanyIsGone)
                baseStatus = FoeGroupAttack2Status.Appear;
        };
    }

    public override void prepare() => baseStatus = FoeGroupAttack2Status.Prepare;

    private void SendAway(float dt)
    {
        var allGo = true;
        // The &= has no short circuit, so one refusal doesn't keep the others from being asked.
        // Foes not yet vanishing are asked again in the next update.
        foreach (var foe in enemy.avatarFoes.Array)
            allGo &= foe.Does(Disappear) || foe.enterFollowDisappearState();
        // Passed comes first so that the clock also runs while some foes still refuse.
        if (Clock.Passed(dt) && allGo)
            baseStatus = FoeGroupAttack2Status.Stay;
    }

    private void CallBack()
    {
        foreach (var foe in enemy.avatarFoes.Array)
        {
            if (string.IsNullOrEmpty(config.atkName))
                foe.enterPrepareState();
            else
                foe.enterAttackState(FoeAttackType.Counter, config.atkName);
        }

        baseStatus = FoeGroupAttack2Status.Over;
    }
}

public enum FoeGroupAttack2Status
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    WaitingOver = 4,
    Appear = 5,
    Over = 6,
}
