namespace Game.Battle;

/// <summary>A member of a group keeps near its place beside its leader, and attacks only when it is told to.</summary>
[StatusType<FoeFollowMoveStatus>]
public partial class FoeFollowMove : FoeBaseMove
{
    /// <summary>How far from its place the foe may stand.</summary>
    private const float RangeOffset = 0.5f;

    private const float LongestPause = 0.2f;

    private Vector2 offset;
    private float pause;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    /// <summary>A foe that has lost its leader stays where it is.</summary>
    public Vector2 targetPos => enemy.mainFoe is { } leader ? leader.footCenter + enemy.avatarOffset + offset : enemy.footCenter;

    private float Gap => Vector2.Distance(enemy.footCenter, targetPos);

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeFollowMoveStatus.Stay] = () =>
        {
            enemy.resetDirection();
            enemy.playWalkAnime();
        };
        statusActions[FoeFollowMoveStatus.StayOver] = Stand;
        fixUpdateActions[FoeFollowMoveStatus.Stay] = fixUpdateStayAction;
        fixUpdateActions[FoeFollowMoveStatus.StayOver] = fixUpdateStayOverAction;
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        findTarget();
        offset = new Vector2(FloatConvert.toCCRandomMINUS11(RangeOffset), FloatConvert.toCCRandomMINUS11(RangeOffset));
        baseStatus = FoeFollowMoveStatus.StayOver;
    }

    private void Stand()
    {
        enemy.removeLinearVelocity();
        enemy.resetDirection();
        enemy.playHoldAnime();
        Clock.Start(pause = FloatConvert.toCCRandom01(LongestPause));
    }

    private void fixUpdateStayAction(float dt)
    {
        if (Gap < RangeOffset)
            baseStatus = FoeFollowMoveStatus.StayOver;
        else
            enemy.updateLinearVelocity(Math.Min(config.speed, Gap / dt), targetPos, fixAngle: false);
    }

    private void fixUpdateStayOverAction(float dt)
    {
        if (!Clock.Passed(dt))
            return;

        Clock.Start(pause);
        if (Gap > RangeOffset)
            baseStatus = FoeFollowMoveStatus.Stay;
    }
}

public enum FoeFollowMoveStatus
{
    None = 0,
    Prepare = 1,

    /// <summary>The foe walks.</summary>
    Stay = 2,

    /// <summary>The foe stands.</summary>
    StayOver = 3,

    Over = 4,
}
