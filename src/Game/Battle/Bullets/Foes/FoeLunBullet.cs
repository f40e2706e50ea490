/*
 * Adds a second sequence of phases, animeStatus, to the falling bullet's own status. Fall starts
 * it with Appear, and UpdateAttack drives it through Stay and Disappear while it looks for units
 * to hurt. Its phase Over sets the inherited status to Over, which hands the end back to the base
 * class.
 */
namespace Game.Battle;

/// <summary>Falls on marked ground and spins there for a while.</summary>
public partial class FoeLunBullet : FoeFallBullet
{
    private const float FadeTime = 0.2f;

    private float _animeDelay;

    public FoeLunBulletStatus animeStatus
    {
        get => AnimePhase.Current;
        private set => AnimePhase.Current = value;
    }

    private Phases<FoeLunBulletStatus> AnimePhase => field ??= new(EnterAnimePhase);

    protected override bool needAnimationEvent => true;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    protected override void popPrepare()
    {
        base.popPrepare();
        _animeDelay = 0;
    }

    protected override void popNode()
    {
        base.popNode();
        // Hidden until Appear, so nothing is seen of the bullet before it falls.
        node.visible = false;
        node.anchorPoint = new Vector2(0.5f, 1);
    }

    protected override void pushExtraParts(bool dispose)
    {
        AnimePhase.Reset(FoeLunBulletStatus.None);
        base.pushExtraParts(dispose);
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name == StrikeBeat)
            _canTriggerHurt = true;
    }

    protected override void Fall()
    {
        base.Fall();
        animeStatus = FoeLunBulletStatus.Appear;
    }

    protected override void UpdateAttack(float dt)
    {
        base.UpdateAttack(dt);
        // Runs before the phases are looked at and in each of them, so the fade is still part of
        // the attack.
        updateTriggerHurtByUnits();
        Clock.Elapsed += dt;
        switch (animeStatus)
        {
            // Must stand before the next case. If effectTime is shorter than FadeTime, the clock's
            // length is less than _animeDelay, and Appear goes straight to Disappear.
            case FoeLunBulletStatus.Appear or FoeLunBulletStatus.Stay when Clock.Elapsed >= Clock.Length:
                animeStatus = FoeLunBulletStatus.Disappear;
                break;

            case FoeLunBulletStatus.Appear when Clock.Elapsed >= _animeDelay:
                animeStatus = FoeLunBulletStatus.Stay;
                break;

            case FoeLunBulletStatus.Disappear:
                FadeOut();
                if (Clock.Elapsed >= Clock.Length)
                    animeStatus = FoeLunBulletStatus.Over;
                break;
        }
    }

    private void EnterAnimePhase(FoeLunBulletStatus phase)
    {
        switch (phase)
        {
            case FoeLunBulletStatus.Appear:
                node.visible = true;
                _animeDelay = playAnime("ammo1", false);
                // One length covers Appear and Stay, so Stay must not restart the clock. With 0.5
                // seconds of "ammo1" and an effectTime of 3, Stay begins at 0.5, the fade at 3.3,
                // and the end comes at about 3.5.
                Clock.Start(_animeDelay + bulletConfig.effectTime - FadeTime);
                break;

            case FoeLunBulletStatus.Stay:
                playAnime("ammo2", true);
                break;

            case FoeLunBulletStatus.Disappear:
                Clock.Start(FadeTime);
                break;

            case FoeLunBulletStatus.Over:
                status = FoeFallBulletStatus.Over;
                break;
        }
    }
}

public enum FoeLunBulletStatus
{
    None,
    Appear,
    Stay,
    Disappear,
    Over,
}
