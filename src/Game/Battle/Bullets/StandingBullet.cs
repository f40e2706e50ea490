namespace Game.Battle;

/// <summary>Plays its animation where it is created, and hits each unit that touches it once.</summary>
public abstract class StandingBullet : Bullet
{
    private int _status;

    /// <summary>0 while the animation plays, 1 when it is over.</summary>
    public int status
    {
        get => _status;
        protected set
        {
            _status = value;
            _currentDelay = 0;
            if (value == 0)
                runStay();
            else
                runOver();
        }
    }

    protected override bool playsAtOnce => false;

    protected abstract string Anime { get; }

    protected override DamageType DamageType => DamageType.MultipleOnce;

    public virtual void runStay()
    {
        _currentDelay = 0;
        _delay = playAnime(Anime, false);
    }

    public virtual void updateStay(float dt)
    {
        if (Passed(dt))
            status = 1;
    }

    public virtual void runOver() => deleteDirty();

    protected override void popPrepare()
    {
        base.popPrepare();
        fixAngleType = FixAngleType.SkeletonOnlyScaleX;
    }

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
}
