namespace Game.Battle;

/// <summary>
/// The entrance of one of a pair: its summoner tells it its side, it slides out to there, and waits for the signal to begin.
/// </summary>
[StatusType<FoeJumpPrepareByRedStatus>]
public partial class FoeJumpPrepareByRed : FoeBasePrepare
{
    private const float SlideSpeed = 30;

    private bool _isMoving;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    private int Outwards => enemy.relativeLocation == Lowercase.Left ? -1 : 1;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeJumpPrepareByRedStatus.Prepare] = runPrepareAction;
        statusActions[FoeJumpPrepareByRedStatus.Stay] = runStayAction;
        statusActions[FoeJumpPrepareByRedStatus.Over] = stateOver;
        updateActions[FoeJumpPrepareByRedStatus.Prepare] = updatePrepareAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        if (previous == null)
            enemy.triggerHealthSkill();
        resetPos();
        _isMoving = false;
    }

    public override void Update(float dt)
    {
        var waitsForSide = baseStatus == FoeJumpPrepareByRedStatus.None;
        base.Update(dt);
        if (waitsForSide && enemy.relativeLocation != null)
            baseStatus = FoeJumpPrepareByRedStatus.Prepare;
    }

    public override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        base.AnimationEvent(track, happened);
        if (happened.Name is "atk.move.start" or "atk.move.stop")
            _isMoving = happened.Name == "atk.move.start";
    }

    public void runPrepareAction()
    {
        Clock.Start(enemy.playAnime("skill1", false));
        enemy.resetDirection(enemy.xy - new Vector2(Outwards, 0));
    }

    public void updatePrepareAction(float dt)
    {
        if (_isMoving)
            enemy.movePosition(enemy.footCenter + new Vector2(Outwards * SlideSpeed * dt, 0));
        GoOn(dt, FoeJumpPrepareByRedStatus.Stay);
    }

    public void runStayAction()
    {
        Scope.Listen(enemy.mainFoe, it => it.distributeSummonAction += distributeSummonAction);
        enemy.uploadSummonAction?.Invoke(enemy, FoeSummonMsg.CanEnterMove);
    }

    public void distributeSummonAction(FoeSummonMsg message) => baseStatus = FoeJumpPrepareByRedStatus.Over;
}

/// <summary>The other one of the pair.</summary>
public class FoeJumpPrepareByBlue : FoeJumpPrepareByRed;

public enum FoeJumpPrepareByRedStatus
{
    /// <summary>The foe waits to be told its side.</summary>
    None = 0,

    /// <summary>The foe slides out.</summary>
    Prepare = 1,

    /// <summary>The foe waits for its partner.</summary>
    Stay = 2,

    Over = 3,
}
