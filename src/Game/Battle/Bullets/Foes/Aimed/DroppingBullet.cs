namespace Game.Battle;

/// <summary>
/// Drops from above on a mark that has followed the foe's target. From its animation's beat on it hurts by touch.
/// </summary>
public abstract class DroppingBullet : PhasedFoeBullet<DroppingStatus>
{
    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    public override bool IsPending => status is > DroppingStatus.None and < DroppingStatus.StayPrepare;

    protected override bool needAnimationEvent => true;

    protected override DroppingStatus FirstPhase => DroppingStatus.Appear;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override void popNode()
    {
        base.popNode();
        SortFigure();
        node.anchorPoint = new Vector2(0.5f, 1);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat && status == DroppingStatus.Stay)
            status = DroppingStatus.StayOver;
    }

    protected void LieInWait()
    {
        Disarm();
        ShowFigure(false);
        warningObject.followVec = instanceData.targetUnit?.footCenter ?? sourceUnit.groundCenter;
    }

    protected void updateAim(float dt) =>
        warningObject.followVec += StepAlong((TargetFoot ?? sourceUnit.groundCenter) - warningObject.followVec, dt);

    /// <returns>Length of the animation in seconds.</returns>
    protected float Drop()
    {
        ShowFigure(true);
        bodyCenter = warningObject.followVec;
        GameSoundManager.playSFX(CommonDefine.DongfengjianfaSFX, 1);
        return playAnime("atk1", false);
    }
}

public enum DroppingStatus
{
    None,
    Appear,
    Aim,
    Warning,
    WarningOver,

    /// <summary>The bullet hangs above its mark.</summary>
    StayPrepare,

    /// <summary>The bullet falls, until its animation's beat.</summary>
    Stay,

    /// <summary>The bullet hurts by touch.</summary>
    StayOver,

    /// <summary>The bullet is harmless again; its animation ends or it fades.</summary>
    Disappear,

    Over,
}
