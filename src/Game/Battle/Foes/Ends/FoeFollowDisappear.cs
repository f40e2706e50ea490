/*
 * Keeps a follower out of sight while its leader wants it there. Init fills two tables by status:
 * statusActions for entering one, updateActions for each update in it. Prepare plays the vanishing
 * animation, Stay makes the foe invisible and may dig, and Over ends the state, with the foe's
 * entrance named as the next. WillExit stops the digging and shows the foe again where no entrance
 * will.
 */
namespace Game.Battle;

/// <summary>
/// The foe vanishes until its leader calls it back. It comes back by itself when the leader no longer waits for that.
/// </summary>
[StatusType<FoeFollowDisappearStatus>]
public partial class FoeFollowDisappear : FoeBaseState
{
    private FoeDigSkill? digSkill;

    public override string sourceStateType => Disappear;

    public override string _nextStateType => enemyData.prepareStateType;

    public override bool canMix => false;

    public override bool stopHurtAnime => true;

    public FoeFollowDisappearConfig? config { get; private set; }

    /// <summary>
    /// False without a leader, with an inactive one, or with one in a state not listed here. A
    /// leader in FoeGroupMove counts only while its status is Stay.
    /// </summary>
    private bool IsAwaited => enemy.mainFoe is
    {
        active: true, currentState: FoeBaseGroupAttack { CallsCompanyBack: true } or FoeGroupMove { status: FoeGroupMoveStatus.Stay },
    };

    public override bool IsValidNextState(State? next) => true;

    public override void loadConfig() => config = enemyData.foeConfig.followDisappear;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeFollowDisappearStatus.Prepare] = Vanish;
        statusActions[FoeFollowDisappearStatus.Stay] = StayAway;
        statusActions[FoeFollowDisappearStatus.Over] = stateOver;
        updateActions[FoeFollowDisappearStatus.Prepare] = dt =>
        {
            if (Clock.Passed(dt))
                baseStatus = FoeFollowDisappearStatus.Stay;
        };
        updateActions[FoeFollowDisappearStatus.Stay] = dt =>
        {
            digSkill?.updateDig(0, dt);
            // Checked only in Stay, so a leader that is lost during Prepare doesn't cut the
            // vanishing animation short.
            if (!IsAwaited)
                baseStatus = FoeFollowDisappearStatus.Over;
        };
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        baseStatus = FoeFollowDisappearStatus.Prepare;
    }

    /// <summary>Shows the foe again. If its entrance follows, that does it.</summary>
    public override void WillExit(State? next, bool disposed)
    {
        digSkill?.stopDig();
        digSkill = null;
        // Compares sourceStateType, so any kind of entrance counts. The foe also stays hidden when
        // there is no next state or it is being disposed.
        if (next != null && !disposed && next.sourceStateType != Prepare)
        {
            HideByState(false);
            enemy.visible = true;
        }

        baseStatus = FoeFollowDisappearStatus.None;
        base.WillExit(next, disposed);
    }

    private void Vanish()
    {
        HideByState(true);
        // A missing or empty name falls back on the jump animation. Either call returns the
        // seconds that Prepare lasts.
        Clock.Start(config?.prepareAni is { Length: > 0 } named ? enemy.playAnime(named, false) : enemy.playJump1Anime());
    }

    private void StayAway()
    {
        if (config?.stayAni is { Length: > 0 } named)
            enemy.playAnime(named, false);
        if (config is { dig: true })
        {
            ThrowUpEarth();
            // If the skill is of another type this is null, and the foe stays away without
            // digging.
            digSkill = enemy.triggerDigSkill() as FoeDigSkill;
            digSkill?.startDig(0);
        }

        enemy.removeLinearVelocity();
        // Comes on top of HideByState, so WillExit has to undo both.
        enemy.visible = false;
    }
}

public enum FoeFollowDisappearStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
