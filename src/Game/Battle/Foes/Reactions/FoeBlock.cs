/*
 * Plays a guard in three steps, where each status starts its own animation and sets Clock to its
 * length. DidEnter begins with Prepare and puts on the shield type configured for the foe's stage;
 * WillExit takes it off.
 */
namespace Game.Battle;

/// <summary>The foe holds up its guard until another state begins, or its status is set to <c>Over</c>.</summary>
[StatusType<FoeBlockStatus>]
public sealed partial class FoeBlock : FoeBaseState
{
    private const string TextKey = "blockShield";

    public override string sourceStateType => Hold;

    public override string _nextStateType => enemyData.moveStateType;

    public override CheckNextStateType checkNextStateType => CheckNextStateType.True;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeBlockStatus.Prepare] = () => Play("elite_defense1");
        statusActions[FoeBlockStatus.Stay] = () => Play("elite_defense2");
        statusActions[FoeBlockStatus.Over] = () => Play("elite_defense3");
        // Stay has no update action, so the length that Play gives Clock there ends nothing and
        // the guard stays up.
        updateActions[FoeBlockStatus.Prepare] = dt => After(dt, () => baseStatus = FoeBlockStatus.Stay);
        updateActions[FoeBlockStatus.Over] = dt => After(dt, stateOver);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        baseStatus = FoeBlockStatus.Prepare;
        if (enemyData.foeConfig.getShieldConfig(enemyData.stage) is { } shield)
            enemyData.changeShieldType(shield.type);
    }

    public override void WillExit(State? next, bool disposed)
    {
        // Done on every exit, even when Over was never reached, so that a guard broken off early
        // leaves no shield type behind.
        enemyData.changeShieldType(FoeShieldType.None);
        enemy.textObject.removeText(TextKey);
        base.WillExit(next, disposed);
    }

    private void Play(string anime)
    {
        Clock.Start(enemy.playAnime(anime, false));
    }

    private void After(float dt, Action then)
    {
        if (Clock.Passed(dt))
            then();
    }
}

public enum FoeBlockStatus
{
    Prepare = 1,
    Stay = 2,
    Over = 3,
}
