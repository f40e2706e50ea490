/*
 * The trap's life is a row of statuses, and setting status runs EnterPhase for the new one. When
 * the clock runs out, enableUpdate steps to the next status or deletes the trap after a final one.
 * A foe that touches it during Prepare or Stay goes to OnTouched, which by default jumps to Over.
 */
namespace Game.Battle;

/// <summary>A trap that explodes when a foe steps on it, or when its time is over.</summary>
public class HeroBombBullet : HeroExplosiveBullet
{
    public HeroBombBulletStatus status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    /// <summary>
    /// Created at first use, because a field initializer could not refer to EnterPhase or Clock of
    /// this instance.
    /// </summary>
    private Phases<HeroBombBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    protected virtual void OnTouched(Foe foe) => status = HeroBombBulletStatus.Over;

    protected override void popExtraParts()
    {
        base.popExtraParts();
        GameSoundManager.playSFX(CommonDefine.BuzhixianjingSFX);
        status = HeroBombBulletStatus.Prepare;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (Clock.Passed(dt))
        {
            // Both are ends of a path; stepping on from Over would enter FollowPrepare.
            if (status is HeroBombBulletStatus.Over or HeroBombBulletStatus.FollowOver)
                deleteDirty();
            else
                status++;
        }

        // Checked after the clock, so a trap that has just moved from Stay to Over is not set off
        // a second time.
        if (status is HeroBombBulletStatus.Prepare or HeroBombBulletStatus.Stay && Toucher is { } foe)
            OnTouched(foe);
    }

    protected virtual void EnterPhase(HeroBombBulletStatus phase)
    {
        switch (phase)
        {
            case HeroBombBulletStatus.Prepare:
                Play("boom1");
                warningObject.followVec = xy;
                warningObject.showWarning(bulletConfig.warningTime, size.X, UnitWarningFollowType.Position, 0, sourceUnitGroup);
                break;

            case HeroBombBulletStatus.Stay:
                // boom2 loops and has no end of its own, so warningTime limits the phase.
                Clock.Start(bulletConfig.warningTime);
                playAnime("boom2", true);
                break;

            case HeroBombBulletStatus.Over:
                Explode("boom3");
                break;
        }
    }
}

/// <summary>The last three are those of a <see cref="HeroBombBullet1"/> that has found a foe.</summary>
public enum HeroBombBulletStatus
{
    None,
    /// <summary>
    /// The order matters, since status++ leads from Prepare to Stay and from Stay to Over.
    /// </summary>
    Prepare,
    Stay,
    Over,
    FollowPrepare,
    Follow,
    FollowOver,
}
