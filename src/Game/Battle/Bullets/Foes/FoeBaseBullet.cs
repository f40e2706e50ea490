namespace Game.Battle;

/// <summary>A shot of a foe that marks the ground before it strikes. The mark goes with the bullet.</summary>
public abstract class FoeBaseBullet : Bullet
{
    /// <summary>Made when the bullet enters the field.</summary>
    public UnitWarningObject warningObject { get; private set; } = null!;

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
    protected Vector2 StepTo(Vector2 from, float dt)
    {
        if (TargetFoot is not { } target)
            return default;

        var way = target - from;
        var distance = way.Length();
        return distance <= 1e-5f ? default : way / distance * Math.Min(distance, bulletConfig.followSpeed * dt);
    }
}
