/*
 * Shows a hero's charge with three figures that are made once and then only shown, hidden, placed
 * and animated. The ring and the aura each run through their own phases: entering a phase starts
 * its animation and, if it plays once, sets the clock, and Update moves on when that clock has
 * passed. The owner drives the rest through animeStatus, Flash, Release and End. It must go on
 * calling Update after End, because the aura still plays its closing animation then.
 */
namespace Game.Battle;

/// <summary>
/// The effects of a charged stance: a ring on the ground, a flash at the first layer, an aura over the hero's head.
/// </summary>
/// <param name="figureOn">Makes a hidden figure on a layer.</param>
/// <param name="crouchSpeed">Playback speed of the opening ring.</param>
internal sealed class ChargeGlow(Hero hero, Func<string, SkeletonAnimation> figureOn, float crouchSpeed)
{
    private readonly SkeletonAnimation ring = figureOn(SortingLayer.GroundEffect);
    private readonly SkeletonAnimation flash = figureOn(SortingLayer.Unit);
    private readonly SkeletonAnimation aura = figureOn(SortingLayer.UnitEffect);

    /// <summary>The ring's phase.</summary>
    public EquipmentAbility222AnimeStatus animeStatus
    {
        get => RingPhase.Current;
        set => RingPhase.Current = value;
    }

    /// <summary>The aura's phase.</summary>
    public EquipmentAbility222Anime2Status anime2Status
    {
        get => AuraPhase.Current;
        private set => AuraPhase.Current = value;
    }

    /// <summary>
    /// Made on first use, since a field initializer can't refer to the instance method
    /// EnterRingPhase.
    /// </summary>
    private Phases<EquipmentAbility222AnimeStatus> RingPhase => field ??= new(EnterRingPhase);

    private Phases<EquipmentAbility222Anime2Status> AuraPhase => field ??= new(EnterAuraPhase);

    public void Flash()
    {
        (flash.visible, flash.xy) = (true, hero.footCenter);
        flash.setAnimation("skill2-1", false);
    }

    public void Release()
    {
        // The end of the flash's animation doesn't hide it, so it is hidden here, or by the ring's
        // None phase if there is no release.
        flash.visible = false;
        animeStatus = EquipmentAbility222AnimeStatus.Charge3;
        anime2Status = EquipmentAbility222Anime2Status.Prepare;
    }

    public void End()
    {
        // Entering Over makes the aura visible, so without this check a charge that ends before
        // any release would play the closing animation from nowhere.
        if (anime2Status != EquipmentAbility222Anime2Status.None)
            anime2Status = EquipmentAbility222Anime2Status.Over;
        animeStatus = EquipmentAbility222AnimeStatus.None;
    }

    public void Update(float dt)
    {
        // Charge2 loops and has no branch here, so the ring stays in it until Release, End or the
        // owner sets another phase.
        if (RingPhase.Clock.Passed(dt))
        {
            if (animeStatus == EquipmentAbility222AnimeStatus.Charge1)
                animeStatus = EquipmentAbility222AnimeStatus.Charge2;
            else if (animeStatus == EquipmentAbility222AnimeStatus.Charge3)
                animeStatus = EquipmentAbility222AnimeStatus.None;
        }

        if (AuraPhase.Clock.Passed(dt))
        {
            if (anime2Status == EquipmentAbility222Anime2Status.Prepare)
                anime2Status = EquipmentAbility222Anime2Status.Stay;
            else if (anime2Status == EquipmentAbility222Anime2Status.Over)
                anime2Status = EquipmentAbility222Anime2Status.None;
        }

        if (aura.visible)
            FollowHead();
    }

    private void FollowHead() => aura.xy = hero.getHeadXY(hero.parent!, Vector2.UnitY);

    private void EnterRingPhase(EquipmentAbility222AnimeStatus phase)
    {
        ring.timeScale = phase == EquipmentAbility222AnimeStatus.Charge1 ? crouchSpeed : 1;
        switch (phase)
        {
            case EquipmentAbility222AnimeStatus.None:
                ring.visible = flash.visible = false;
                break;

            case EquipmentAbility222AnimeStatus.Charge1:
                (ring.visible, ring.xy) = (true, hero.footCenter);
                // The length must match the timeScale set above: at a speed of 2, an animation of
                // 1 second is over after 0.5.
                RingPhase.Clock.Length = ring.setAnimation("skill1-1", false) / crouchSpeed;
                break;

            case EquipmentAbility222AnimeStatus.Charge2:
                ring.setAnimation("skill1-2", true);
                break;

            case EquipmentAbility222AnimeStatus.Charge3:
                // The ring is neither shown nor moved here; it closes where Charge1 put it.
                RingPhase.Clock.Length = ring.setAnimation("skill1-3", false);
                break;
        }
    }

    private void EnterAuraPhase(EquipmentAbility222Anime2Status phase)
    {
        aura.visible = phase != EquipmentAbility222Anime2Status.None;
        switch (phase)
        {
            case EquipmentAbility222Anime2Status.Prepare:
                AuraPhase.Clock.Length = aura.setAnimation("skill3-1", false);
                // Places the aura at once, so that it doesn't appear at its old place before the
                // next Update.
                FollowHead();
                break;

            case EquipmentAbility222Anime2Status.Stay:
                aura.setAnimation("skill3-2", true);
                break;

            case EquipmentAbility222Anime2Status.Over:
                AuraPhase.Clock.Length = aura.setAnimation("skill3-3", false);
                break;
        }
    }
}

public enum EquipmentAbility222AnimeStatus
{
    None = 0,
    Charge1 = 2,
    Charge2 = 3,
    Charge3 = 4,
}

public enum EquipmentAbility222Anime2Status
{
    None = 0,
    Prepare = 2,
    Stay = 3,
    Over = 4,
}
