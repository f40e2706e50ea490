namespace Game.Battle;

/// <summary>Never begins a fight: when it is hurt it runs off at a slant, and stands for a moment to catch its breath.</summary>
public class FoeEscapeMove : FoeMove
{
    private FoeBounce bounce = null!;
    private PhaseTimer timer;
    private float targetRadian;
    private int curHitCount;

    public FoeEscapeMoveConfig moveConfig => (FoeEscapeMoveConfig)config;

    public FoeEscapeMoveStatus escapeStatus { get; private set; }

    public override int moveType => FoeMoveType.Normal;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        bounce = new FoeBounce(enemy);
    }

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        curHitCount = 0;
        escapeStatus = FoeEscapeMoveStatus.None;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        bounce.Update(dt);
        if (escapeStatus == FoeEscapeMoveStatus.None || isStateOver || !timer.Passed(dt))
            return;

        if (escapeStatus == FoeEscapeMoveStatus.Stay)
        {
            Begin(FoeEscapeMoveStatus.StayOver, moveConfig.holdTime);
            enemy.removeLinearVelocity();
            enemy.playHoldAnime();
            return;
        }

        escapeStatus = FoeEscapeMoveStatus.None;
        baseStatus = FoeMoveStatus.Prepare;
    }

    public override void updateCheckAttackAction(float dt) { }

    public override void hurt(UnitHurtParameters parameters)
    {
        if (escapeStatus != FoeEscapeMoveStatus.None || isStateOver)
            return;

        Begin(FoeEscapeMoveStatus.Stay, moveConfig.escapeTime);
        baseStatus = FoeMoveStatus.None;
        var away = enemy.footCenter.X < attackTarget?.footCenter.X ? 3 * MathF.PI / 4 : MathF.PI / 4;
        Flee(FloatConvert.toCCRandomMINUS11(1) > 0 ? away : -away);
        enemy.playWalkAnime();
    }

    /// <summary>Some turn and fight when they were hit often enough.</summary>
    public override void unitOnAttackedEvent(Unit unit, UnitHurtParameters parameters)
    {
        if (moveConfig.hurt is not { } patience || !parameters.IsPlainBlow() || ++curHitCount < patience.count)
            return;

        curHitCount = 0;
        baseStatus = FoeMoveStatus.Over;
    }

    public override void beginContactWithEdge(Contact2D contact)
    {
        if (escapeStatus == FoeEscapeMoveStatus.Stay && bounce.Off(contact, targetRadian) is { } radian)
            Flee(radian);
    }

    /// <param name="seconds">0 for no end.</param>
    private void Begin(FoeEscapeMoveStatus phase, float seconds)
    {
        escapeStatus = phase;
        timer.Start(seconds > 0 ? seconds : float.MaxValue);
    }

    private void Flee(float radian) => enemy.updateLinearVelocity(config.speed, targetRadian = getTargetRadian(radian));
}

public enum FoeEscapeMoveStatus
{
    None,

    /// <summary>Runs.</summary>
    Stay,

    /// <summary>Stands.</summary>
    StayOver,
    Over,
}
