namespace Game.Battle;

/// <summary>A shot of a foe that marks the ground before it strikes. The mark goes with the bullet.</summary>
public abstract class FoeBaseBullet : Bullet
{
    /// <summary>Made when the bullet enters the field.</summary>
    public UnitWarningObject warningObject { get; private set; } = null!;

    /// <summary>It only marks the ground so far. An attack that is broken off takes such shots back.</summary>
    public virtual bool IsPending => false;

    protected override bool playsAtOnce => false;

    /// <summary>That of this shot before that of its kind.</summary>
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

    /// <summary>Marks the ground where it is, and waits for the blow.</summary>
    protected void WarnHere()
    {
        _delay = WarningTime;
        warningObject.showWarning(_delay, size.X);
    }

    /// <summary>The bullet and its mark move as one.</summary>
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

    /// <summary>Hits on beats of its figure, not by touch.</summary>
    protected void HitByBeat()
    {
        _canTriggerHurt = false;
        _damageObject.triggerDamageWhenContact = false;
        _damageObject.damageType = DamageType.Multiple;
    }

    /// <summary>Where the foe's target stands now.</summary>
    protected Vector2? TargetFoot => (instanceData.sourceUnit as Foe)?.targetUnit?.footCenter;

    /// <summary>How far a mark that follows somebody gets in this frame.</summary>
    protected Vector2 StepTo(Vector2 from, float dt) => TargetFoot is { } target ? StepAlong(target - from, dt) : default;

    /// <summary>As much of a way as a mark covers in this frame.</summary>
    protected Vector2 StepAlong(Vector2 way, float dt)
    {
        var distance = way.Length();
        return distance <= 1e-5f ? default : way / distance * Math.Min(distance, bulletConfig.followSpeed * dt);
    }
}
