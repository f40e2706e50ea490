/*
 * Runs a cycle of phases in which the hero dodges more for a limited time, shown by two figures
 * that follow him. Sleep, waking time and fade end by the clock in enableUpdate, but the rise ends
 * when its animation reports an event. Each change of status goes through EnterPhase, which sets
 * the clock's length, the figures and the dodge share for the new phase.
 */
using Status = Game.Battle.EquipmentAbility440304Status;

namespace Game.Battle;

/// <summary>
/// From time to time a dragon wakes around the hero and lets him dodge more. Dodges send sticks at the attacker, and each stick
/// restarts the time for which the dragon sleeps or is awake.
/// </summary>
public sealed class EquipmentAbility440304 : EquipmentAbilityByCountedStick
{
    private const float SleepTime = 10;
    private const float FadeTime = 0.3f;

    /// <summary>The aura while it rises.</summary>
    private SkeletonAnimation sa = null!;

    /// <summary>The aura after it has risen.</summary>
    private SkeletonAnimation sa1 = null!;

    public EquipmentAbility440304Status status
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    /// <summary>
    /// Created on first use, because a field initializer could not refer to the instance method
    /// EnterPhase.
    /// </summary>
    private Phases<EquipmentAbility440304Status> Phase => field ??= new(EnterPhase);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = KeepFigure("eft_skill_116", SortingLayer.UnitEffect);
        sa1 = KeepFigure("eft_skill_117", SortingLayer.UnitEffect);
        sa1.setAnimation("skill1", true);
        Scope.Listen(sa.state, it => it.EventReached += (_, _, happened) =>
        {
            if (happened.Name == "event.atk.trigger" && status == Status.StayPrepare)
                status = Status.Stay;
        });
        status = Status.Prepare;
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // Counts on the numeric order of the enum. StayPrepare is left out because the listener on
        // the animation event ends it.
        if (status != Status.StayPrepare && Phase.Clock.Passed(dt))
            status++;
        // Fades evenly: 0.15 s into the 0.3 s, the opacity is 0.5.
        if (status == Status.StayOver)
            ShowOpacity(1 - Phase.Clock.Elapsed / FadeTime);
        if (sa.visible)
            sa.xy = sa1.xy = hero.footCenter;
    }

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        // A stick sent after 9 s of sleep sets the clock back to 0, so the full 10 s must pass
        // again.
        if (CountTowards(ps.sourceUnit))
            Phase.Clock.Elapsed = 0;
    }

    private void ShowOpacity(float opacity) => sa.alpha = sa1.alpha = opacity;

    private void EnterPhase(EquipmentAbility440304Status phase)
    {
        switch (phase)
        {
            case Status.Prepare:
                Phase.Clock.Length = SleepTime;
                break;

            case Status.StayPrepare:
                // The last fade left both figures almost transparent, so without this the next
                // rise would hardly be seen.
                ShowOpacity(1);
                sa.visible = true;
                sa.setAnimation("skill1up", false);
                break;

            case Status.Stay:
                Phase.Clock.Length = Config.time;
                sa1.visible = true;
                // The bonus starts only after the rise and lasts through the fade, until Over
                // takes it back.
                SetShare(BattleProperty.Dodge, ability.finalRate);
                break;

            case Status.StayOver:
                Phase.Clock.Length = FadeTime;
                break;

            case Status.Over:
                sa.visible = sa1.visible = false;
                SetShare(BattleProperty.Dodge, 0);
                // Over does not wait for the clock: after cleaning up, it enters Prepare through a
                // nested call, which starts the next sleep.
                status = Status.Prepare;
                break;
        }
    }
}

/// <summary>The phases in their order.</summary>
public enum EquipmentAbility440304Status
{
    None = 0,

    /// <summary>The dragon sleeps.</summary>
    Prepare = 1,

    StayPrepare = 2,
    Stay = 3,
    StayOver = 4,
    Over = 5,
}
