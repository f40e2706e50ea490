/*
 * Plays one animation around its source unit, arms itself at the start and fades out at the end.
 * Setting status runs EnterPhase, which starts the clock for the new phase; when that clock runs
 * out, enableUpdate moves Stay on to Disappear and then deletes the bullet. Follow runs in each
 * update, so the effect keeps up with the unit.
 */
namespace Game.Battle;

/// <summary>An effect that stays with the unit that created it and hits everybody around it once.</summary>
public class WGBullet : Bullet
{
    private const float DrawnWidth = 8.8f;
    private const float AppearTime = 0.2f;

    private float _animeDelay;

    public WGBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<WGBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected override bool playsAtOnce => false;

    protected override DamageType DamageType => DamageType.MultipleOnce;

    protected override void popNode()
    {
        base.popNode();
        DrawOn(SortingLayer.UnitEffect);
        sa?.scale = size.X / DrawnWidth;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        Follow();
        status = WGBulletStatus.Appear;
    }

    protected override void pushExtraParts(bool dispose)
    {
        Phase.Reset(WGBulletStatus.None);
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (status == WGBulletStatus.Disappear)
            FadeOut();
        if (Clock.Passed(dt))
        {
            if (status == WGBulletStatus.Stay)
                status = WGBulletStatus.Disappear;
            else
                deleteDirty();
        }

        Follow();
    }

    private void Follow() => footCenter = sourceUnit.footCenter + new Vector2(0, 0.2f * size.Y);

    private void EnterPhase(WGBulletStatus phase)
    {
        switch (phase)
        {
            case WGBulletStatus.Appear:
                // The length must be stored before Stay is entered, because Stay's clock is set
                // from it within this same call. A 1 s animation gives 0.8 s of Stay, so the fade
                // begins 0.2 s before the animation ends.
                _animeDelay = playAnime("skill1", false);
                Arm();
                status = WGBulletStatus.Stay;
                break;

            case WGBulletStatus.Stay:
                Clock.Start(_animeDelay - AppearTime);
                break;

            case WGBulletStatus.Disappear:
                Clock.Start(FadeSeconds);
                break;
        }
    }
}

public enum WGBulletStatus
{
    None = 0,
    Appear = 1,
    Stay = 2,
    Disappear = 3,
}
