namespace Game.Battle;

/// <summary>A pause in which the foe leaps backwards after too many hits. The pause lasts at least until it has landed.</summary>
public class FoeBackDull : FoeBaseTouchyDull
{
    private bool leaps;
    private Vector2 direction;

    public FoeBackDullConfig? dullConfig => config as FoeBackDullConfig;
    public override bool needMoveObject => true;
    public override Vector2 speed => (config?.speed ?? 0) * direction;

    protected override bool Reacts => leaps;

    public override void WillExit(State? next, bool disposed)
    {
        leaps = false;
        base.WillExit(next, disposed);
    }

    public override void updateStayAction(float dt)
    {
        if (leaps && Clock.Passed(dt))
            leaps = false;

        enemy.updateDullDelay(dt);
        if (!leaps && TimeIsUp)
            baseStatus = FoeDullStatus.StayOver;
    }

    public override void FoeMoveObject_UpdateStay(float dt) => enemy.updatePosition(speed * dt, attackTarget, dt, ignoreTarget: true);

    /// <summary>Begins the leap.</summary>
    public virtual void runBackStayAction()
    {
        direction = FoeBursts.TurnForBackStep(enemy, range);
        Clock.Start(enemy.playBackAnime());
    }

    protected override void React()
    {
        leaps = true;
        runBackStayAction();
    }
}
