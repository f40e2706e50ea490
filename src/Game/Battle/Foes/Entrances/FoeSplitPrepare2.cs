namespace Game.Battle;

/// <summary>After its entrance the foe stands for a moment, and then jumps to the place that its configuration names.</summary>
public class FoeSplitPrepare2 : FoeSplitPrepare
{
    private const float StandTime = 1;

    protected override string? SlideAnime => null;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        statusActions[FoeSplitPrepare2Status.Disappear] = runDisappearAction;
        statusActions[FoeSplitPrepare2Status.Appear] = runAppearAction;
        statusActions[FoeSplitPrepare2Status.Over] = runOverAction;
        EndByTime(FoeSplitPrepare2Status.StayOver, FoeSplitPrepare2Status.Disappear, FoeSplitPrepare2Status.Appear);
    }

    public override void runStayAction()
    {
        HideByState(false);
        base.runStayAction();
    }

    public override void runStayOverAction()
    {
        enemy.removeLinearVelocity();
        enemy.resetDirection();
        enemy.playHoldAnime();
        Clock.Start(StandTime);
    }

    public virtual void runDisappearAction()
    {
        HideByState(true);
        Clock.Start(enemy.playJump1Anime());
    }

    public virtual void runAppearAction()
    {
        enemy.movePosition(enemy.getFoePreparePos());
        Clock.Start(enemy.playJump2Anime());
    }

    protected override bool IsShownBy(string moment) => moment == "event.appear.trigger" || base.IsShownBy(moment);
}

public static class FoeSplitPrepare2Status
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int PrepareOver = 2;
    public const int Stay = 3;
    public const int StayOver = 4;
    public const int Disappear = 5;
    public const int Appear = 6;
    public const int Over = 7;
}
