namespace Game.Battle;

/// <summary>Comes down from above on a mark that has crept after the foe's target. It hurts by touch, from its beat on.</summary>
public abstract class DroppingBullet : PhasedFoeBullet<DroppingStatus>
{
    public override string zLayer => SortingLayer.Unit;

    public override Vector2 fixtureOffset => new(0, size.Y / 2);

    public override bool IsPending => status is > DroppingStatus.None and < DroppingStatus.StayPrepare;

    protected override bool needAnimationEvent => true;

    protected override DroppingStatus FirstPhase => DroppingStatus.Appear;

    protected override void popPrepare()
    {
        base.popPrepare();
        _damageObject.damageType = DamageType.Multiple;
    }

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

    /// <returns>Seconds that the animation takes.</returns>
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

    /// <summary>It hangs above the mark.</summary>
    StayPrepare,

    /// <summary>It falls, until its beat.</summary>
    Stay,

    /// <summary>It hurts.</summary>
    StayOver,

    /// <summary>Harmless again, it plays out or fades.</summary>
    Disappear,

    Over,
}
