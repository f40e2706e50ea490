/*
 * Blocks one hit for the hero with two figures that share his foot position. Raise starts the
 * opening phase, updateShield moves timed phases on once their animation is over, and
 * equipHurtBeforeAction cancels a hit and breaks the shield. EnterPhase shows or hides the figures
 * and sets the clock. Without regular calls to updateShield the shield stays in its opening and
 * blocks nothing.
 */
using Status = Game.Battle.EquipmentAbility240604Shield;

namespace Game.Battle;

/// <summary>The shield of <see cref="EquipmentAbility240604"/>: it follows the hero until it has blocked one whole hit.</summary>
/// <param name="figureOn">Makes a hidden figure on a layer.</param>
internal sealed class OneHitShield(Hero hero, Func<string, SkeletonAnimation> figureOn)
{
    private const int Order = 5;

    private readonly SkeletonAnimation shieldSa = figureOn(SortingLayer.UnitEffect);
    private readonly SkeletonAnimation shieldSa1 = figureOn(SortingLayer.GroundEffect);

    public EquipmentAbility240604Shield shieldStatus
    {
        get => Phase.Current;
        private set => Phase.Current = value;
    }

    public bool Stands => shieldStatus == Status.Stay;

    private Phases<EquipmentAbility240604Shield> Phase => field ??= new(EnterPhase);

    public void Raise() => shieldStatus = Status.Prepare;

    public void Break()
    {
        if (Stands)
            shieldStatus = Status.StayOver;
    }

    public void equipHurtBeforeAction(UnitHurtParameters ps)
    {
        // A hit that changes nothing does not use up the shield.
        if (!Stands || ps.realChange == 0)
            return;

        // A change of -30 becomes -30 + 30 = 0.
        ps.realChange += Math.Abs(ps.realChange);
        ps.isBlock = true;
        Break();
    }

    public void updateShield(float dt)
    {
        if (!shieldSa.visible)
            return;

        shieldSa.xy = shieldSa1.xy = hero.footCenter;
        // Time never ends the standing phase, as Stands is tested before the clock; Prepare and
        // StayOver last as long as the upper figure's animation.
        if (!Stands && Phase.Clock.Passed(dt))
            shieldStatus = shieldStatus == Status.Prepare ? Status.Stay : Status.Over;
    }

    private void EnterPhase(EquipmentAbility240604Shield phase)
    {
        shieldSa.visible = shieldSa1.visible = phase != Status.Over;
        if (phase == Status.Over)
            return;

        shieldSa.zOrder = shieldSa1.zOrder = Order;
        shieldSa.xy = shieldSa1.xy = hero.footCenter;

        // The animations have the same numbers as the phases.
        Phase.Clock.Length = shieldSa.setAnimation($"upskill{(int)phase}", Stands);
        shieldSa1.setAnimation($"downskill{(int)phase}", Stands);
    }
}

/// <summary>
/// EnterPhase builds animation names from these numbers, so Stay plays "upskill2" and "downskill2";
/// renumbering needs renamed animations.
/// </summary>
public enum EquipmentAbility240604Shield
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    Over = 4,
}
