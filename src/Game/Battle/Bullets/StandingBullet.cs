namespace Game.Battle;

/// <summary>Plays its animation where it is created, and hits each unit that touches it once.</summary>
public abstract class StandingBullet : Bullet
{
    /// <summary>0 while the animation plays, 1 when it is over.</summary>
    public int status
    {
        get => Phase.Current;
        protected set => Phase.Enter(value);
    }

    private Phases<int> Phase => field ??= new(EnterPhase, Clock);

    protected override bool playsAtOnce => false;

    protected abstract string Anime { get; }

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    public virtual void runStay() => Clock.Start(playAnime(Anime, false));

    public virtual void updateStay(float dt)
    {
        if (Clock.Passed(dt))
            status = 1;
    }

    public virtual void runOver() => deleteDirty();

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = 0;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == 0)
            updateStay(dt);
    }

    private void EnterPhase(int phase)
    {
        if (phase == 0)
            runStay();
        else
            runOver();
    }
}
