/*
 * Plays a gathering animation, loops a second one until its strike beat, and then hits the target
 * unit several times at a fixed interval. The clock ends Prepare and Attack, the animation event
 * ends Stay, and AttackOver decides between another strike and the end. All of these set status,
 * which runs EnterPhase. The bullet follows its target in every phase.
 */
using System.Globalization;

namespace Game.Battle;

/// <summary>Swords that gather over a unit's head and come down one after the other.</summary>
public class FoeJQYBBullet : SwordBurstBullet
{
    private const int Variants = 3;

    private int _currentCount;

    public FoeJQYBBulletStatus status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    private Phases<FoeJQYBBulletStatus> Phase => field ??= new(EnterPhase, Clock);

    public override int ignoreHurtGroup => instanceData.sourceUnit == null ? -1 : base.ignoreHurtGroup;

    /// <summary>
    /// A shot without a source unit counts as a foe's.
    /// </summary>
    public override int sourceUnitGroup => instanceData.sourceUnit == null ? UnitGroup.Foe : base.sourceUnitGroup;

    public override UnitHurtParameters getHurtParameters(Unit unit)
    {
        var parameters = base.getHurtParameters(unit);
        parameters.triggerSound = false;
        return parameters;
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        status = FoeJQYBBulletStatus.Prepare;
    }

    protected override void pushExtraParts(bool dispose)
    {
        // In None enableUpdate advances nothing, until popExtraParts enters Prepare for the next
        // use.
        Phase.Reset(FoeJQYBBulletStatus.None);
        base.pushExtraParts(dispose);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Stay is left out because it waits for the strike beat. The increment relies on the order
        // of the enum: Prepare leads to Stay, and Attack to AttackOver.
        if (status is FoeJQYBBulletStatus.Prepare or FoeJQYBBulletStatus.Attack && Clock.Passed(dt))
            status++;
        FollowTarget();
    }

    protected override void AnimationEvent(AnimationTrack track, AnimationEvent happened)
    {
        if (happened.Name != StrikeBeat)
            return;

        GameSoundManager.playSFX("SwordExplode");
        // The looped animation can send further beats. They play the sound, but only the one in
        // Stay starts the strikes.
        if (status == FoeJQYBBulletStatus.Stay)
            status = FoeJQYBBulletStatus.Attack;
    }

    private void Strike()
    {
        // The count runs from 0, so the strikes show impact3, impact4, impact5 and then impact3
        // again. A strike without a target still shows its burst and is counted.
        var variant = (_currentCount % Variants + 3).ToString(CultureInfo.InvariantCulture);
        ShowBurst(SkeletonAnimation_Init.getSkeletonAnimation("eft_impact_14"), "impact" + variant);
        if (instanceData.targetUnit is { } target)
            triggerTargetDamage(target);
    }

    private void EnterPhase(FoeJQYBBulletStatus phase)
    {
        switch (phase)
        {
            case FoeJQYBBulletStatus.Prepare:
                _currentCount = 0;
                Clock.Start(playAnime("impact1", false));
                break;

            case FoeJQYBBulletStatus.Stay:
                playAnime("impact2", true);
                GameSoundManager.playSFX("SwordExplodeFly");
                break;

            case FoeJQYBBulletStatus.Attack:
                Strike();
                Clock.Start(bulletConfig.interval);
                break;

            case FoeJQYBBulletStatus.AttackOver:
                // Takes no time of its own, as it sets the next phase at once. With a
                // jqybSignCount of 3 the count goes to 1, 2 and 3, which makes three strikes. The
                // check comes after the strike, so even a count of 0 gives one.
                status = ++_currentCount < instanceData.jqybSignCount ? FoeJQYBBulletStatus.Attack : FoeJQYBBulletStatus.Over;
                break;

            case FoeJQYBBulletStatus.Over:
                deleteDirty();
                break;
        }
    }
}

public enum FoeJQYBBulletStatus
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    Attack = 3,
    AttackOver = 4,
    Over = 5,
}
