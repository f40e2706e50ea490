namespace Game.Battle;

/// <summary>A zone on the ground. It appears, hurts everybody inside at an interval for its row's duration, and fades.</summary>
public abstract class ZoneBullet : HeroSkillBullet
{
    private const float FadeTime = 2 / 3f;

    public ZoneStatus status => Phase.Current;

    /// <summary>The half of the zone's figure that is drawn over the fighters.</summary>
    public SkeletonAnimation? upSa { get; private set; }

    public virtual string? appearAnime => null;

    public virtual string stayAnime => "skill1down";

    public virtual bool needUpSa => true;

    public virtual string upStayAnime => "skill1up";

    protected virtual string UpFigure => bulletConfig.sa;

    /// <summary>The width for which the figure is drawn, in metres.</summary>
    protected abstract float _baseWidth { get; }

    /// <summary>Keeps the zone from fading although its duration is over.</summary>
    protected virtual bool Busy => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override DamageType DamageType => DamageType.MultipleTimes;

    protected Vector2 UnderSource => sourceUnit.footCenter + new Vector2(0, 0.2f * size.Y);

    private Phases<ZoneStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override void popExtraParts()
    {
        base.popExtraParts();
        _damageObject.damageFrequency = bulletConfig.interval;
        DrawOn(SortingLayer.GroundEffect);
        sa?.scale = size.X / _baseWidth;
        if (needUpSa)
            upSa = AddFigure(UpFigure, SortingLayer.UnitEffect, size.X / _baseWidth);
        Disarm();
        Phase.Current = ZoneStatus.Appear;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == ZoneStatus.Disappear)
        {
            FadeOut();
            upSa?.setAlpha(Math.Max(0, 1 - Clock.Elapsed / FadeTime));
        }

        if (Clock.Passed(dt) && !(status == ZoneStatus.StayOver && Busy))
            Phase.Current++;
    }

    private void EnterPhase(ZoneStatus phase)
    {
        switch (phase)
        {
            case ZoneStatus.Appear:
                Clock.Start(appearAnime == null ? 0 : playAnime(appearAnime, false));
                break;

            case ZoneStatus.Stay:
                Clock.Start(bulletConfig.time);
                playAnime(stayAnime, true);
                upSa?.setAnimation(upStayAnime, true);
                Arm();
                break;

            case ZoneStatus.StayOver:
                Clock.Start(0);
                if (!Busy)
                    Phase.Current++;
                break;

            case ZoneStatus.Disappear:
                Clock.Start(FadeTime);
                break;

            default:
                deleteDirty();
                break;
        }
    }
}

/// <summary>A zone that stays where it is created, and faces away from the hero.</summary>
public sealed class GZBullet1 : ZoneBullet
{
    protected override float _baseWidth => 10;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        fixAngle(sourceUnit.footCenter.X < xy.X ? 0 : MathF.PI);
    }
}

public enum ZoneStatus
{
    None = 0,
    Appear = 1,
    Stay = 2,
    StayOver = 3,
    Disappear = 4,
}
