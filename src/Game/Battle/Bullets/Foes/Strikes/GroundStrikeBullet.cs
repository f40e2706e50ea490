namespace Game.Battle;

/// <summary>
/// Marks the ground where it is put, then plays its animation there. At the animation's beat it hits the first unit that touches
/// it.
/// </summary>
public abstract class GroundStrikeBullet : PhasedFoeBullet<GroundStrikeStatus>
{
    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    public override bool IsPending => status is GroundStrikeStatus.Prepare or GroundStrikeStatus.PrepareOver;

    protected override bool needAnimationEvent => true;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    protected override GroundStrikeStatus FirstPhase => GroundStrikeStatus.Prepare;

    /// <summary>The name of the strike's animation. Read once, when the strike begins.</summary>
    protected virtual string StrikeAnime() => instanceData.ani ?? "";

    protected override void EnterPhase(GroundStrikeStatus phase)
    {
        switch (phase)
        {
            case GroundStrikeStatus.Prepare: runPrepareAction(); break;
            case GroundStrikeStatus.PrepareOver: runPrepareOverAction(); break;
            case GroundStrikeStatus.Stay: runStayAction(); break;
            case GroundStrikeStatus.Over: runOverAction(); break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        switch (status)
        {
            case GroundStrikeStatus.Prepare: updatePrepare(dt); break;
            case GroundStrikeStatus.PrepareOver: GoOn(dt, GroundStrikeStatus.Stay); break;
            case GroundStrikeStatus.Stay: GoOn(dt, GroundStrikeStatus.Over); break;
        }

        updateTriggerHurtByUnits();
        _canTriggerHurt = false;
    }

    protected virtual void runPrepareAction()
    {
        LieInWait();
        Clock.Start(bulletConfig.warningTime);
        warningObject.showWarning(Clock.Length, bulletConfig.range);
    }

    protected virtual void updatePrepare(float dt) => GoOn(dt, GroundStrikeStatus.Stay);

    protected virtual void runPrepareOverAction() { }

    protected virtual void runStayAction()
    {
        Arm();
        PlayStrike();
    }

    protected virtual void runOverAction() => deleteDirty();

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        Strike();
        PlayImpact();
    }

    protected virtual void Strike()
    {
        _canTriggerHurt = true;
        warningObject.hideWarning();
    }

    /// <summary>Plays the sounds and effects at the animation's beat.</summary>
    protected virtual void PlayImpact() => GameSoundManager.playSFX("SwordHitGround", 1);

    protected void LieInWait()
    {
        ShowFigure(false);
        Disarm();
    }

    protected void PlayStrike()
    {
        ShowFigure(bulletConfig.visible);
        SortFigure();
        Clock.Start(playAnime(StrikeAnime(), false));
    }
}

public enum GroundStrikeStatus
{
    None,

    /// <summary>The ground is marked. If the strike aims, the mark follows the target.</summary>
    Prepare,

    /// <summary>The mark of an aiming strike stands still and fills.</summary>
    PrepareOver,

    Stay,
    Over,
}
