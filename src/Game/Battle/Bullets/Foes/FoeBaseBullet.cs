namespace Game.Battle;

/// <summary>A foe's shot that marks the ground before it strikes. The mark is removed with the bullet.</summary>
public abstract class FoeBaseBullet : Bullet
{
    /// <summary>The mark, created when the bullet enters the field.</summary>
    public UnitWarningObject warningObject { get; private set; } = null!;

    /// <summary>
    /// Whether the bullet has only marked the ground so far. When an attack is interrupted, such bullets are removed.
    /// </summary>
    public virtual bool IsPending => false;

    protected override bool playsAtOnce => false;

    /// <summary>Seconds of warning: the shot's own time, or that of the data row.</summary>
    protected float WarningTime => instanceData.warningTime > 0 ? instanceData.warningTime : bulletConfig.warningTime;

    protected override void popPrepare()
    {
        base.popPrepare();
        warningObject = new UnitWarningObject { unit = this };
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        warningObject.start();
        warningObject.spriteType = instanceData.warningSpriteType;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        warningObject.update(dt);
    }

    protected override void pushExtraParts(bool dispose)
    {
        warningObject.stop();
        base.pushExtraParts(dispose);
    }

    /// <summary>Marks the ground at the bullet's place, and sets the clock to the time of warning.</summary>
    protected void WarnHere()
    {
        Clock.Start(WarningTime);
        warningObject.showWarning(Clock.Length, size.X);
    }

    /// <summary>Moves the bullet and its mark together.</summary>
    protected void MoveWithMark(Vector2 step)
    {
        bodyCenter += step;
        warningObject.followVec += step;
    }

    /// <summary>Plays an animation so that it takes a given time.</summary>
    protected void PlayFor(string? anime, float seconds)
    {
        var length = playAnime(anime ?? "", false);
        timeScaleRate = length > 0 && seconds > 0 ? length / seconds : 1;
    }

    /// <summary>Where the foe's target stands now.</summary>
    protected Vector2? TargetFoot => (instanceData.sourceUnit as Foe)?.targetUnit?.footCenter;

    /// <summary>The step of a mark that follows the foe's target, for this frame.</summary>
    protected Vector2 StepTo(Vector2 from, float dt) => TargetFoot is { } target ? StepAlong(target - from, dt) : default;

    /// <summary>The part of a way that a mark covers in this frame.</summary>
    protected Vector2 StepAlong(Vector2 way, float dt)
    {
        var distance = way.Length();
        return distance <= 1e-5f ? default : way / distance * Math.Min(distance, bulletConfig.followSpeed * dt);
    }
}
