/*
 * Keeps at most one copy of the hero in the battle and raises the sign count of attacks. The start
 * of a wave enters Prepare, enableUpdate enters Stay after MirrorDelay, and EnterPhase then makes
 * the copy and goes on to Over. Going back to None, at the end of a wave or on stop, removes the
 * copy.
 */
namespace Game.Battle;

/// <summary>
/// A copy of the hero fights beside him in each wave. While the hero stands in a danger mark, attacks leave more signs.
/// </summary>
public sealed class EquipmentAbility214 : EquipmentAbility
{
    private const float MirrorDelay = 1;

    private HealthUnit? _mirrorUnit;

    public EquipmentAbility214Status status
    {
        get => Phase.Current;
        private set => Phase.Enter(value);
    }

    private Phases<EquipmentAbility214Status> Phase => field ??= new(EnterPhase, new PhaseClock { Length = MirrorDelay });

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(hero, it => it.updateSignByAtkAction += updateSignByAtkAction);
        // When the ability starts in the middle of a wave, the start event has already passed, so
        // it is made up for here.
        if (battleObject.battleStatus == BattleStatus.WaveStay)
            BattleObject_waveStartEvent();
    }

    // The copy has the same sword and with it this ability, but makes no copy of its own.
    public override void BattleObject_waveStartEvent()
    {
        if (hero.isNormal && status == EquipmentAbility214Status.None)
            status = EquipmentAbility214Status.Prepare;
    }

    public override void BattleObject_waveOverEvent() => status = EquipmentAbility214Status.None;

    public override void enableUpdate(float dt)
    {
        if (status == EquipmentAbility214Status.Prepare && Phase.Clock.Passed(dt))
            status = EquipmentAbility214Status.Stay;
    }

    public override void stop(bool dispose)
    {
        // Takes the copy away together with the ability; without a copy, entering None does
        // nothing.
        status = EquipmentAbility214Status.None;
        base.stop(dispose);
    }

    public void createMirror()
    {
        if (_mirrorUnit != null)
            return;

        // Sine and cosine of one angle give an offset of length 1, so the copy appears at that
        // distance in a random direction.
        var (sin, cos) = MathF.SinCos(FloatConvert.toCCRandom01(1) * MathF.Tau);
        var place = hero.footCenter + new Vector2(cos, sin);
        _mirrorUnit = hero.createMirror(new() { category = HealthUnitCategory.AIOnlyAtk, pos = place }) as HealthUnit;
        Scope.Fresh(nameof(_mirrorUnit)).Listen(_mirrorUnit, it => it.pushAction += pushAction);
    }

    /// <summary>The copy has left the battle by itself.</summary>
    public void pushAction(Unit unit)
    {
        // Must come before the change to None, or EnterPhase would delete a unit that is already
        // leaving.
        ForgetMirror();
        status = EquipmentAbility214Status.None;
    }

    public void updateSignByAtkAction(SignCountObject o)
    {
        // Asks about the battle's hero and not the ability's own, so on a copy the main hero's
        // place still decides.
        if (battleObject.inWarningArea(battleObject.hero))
            o.count += ability.finalSignCount;
    }

    private void EnterPhase(EquipmentAbility214Status phase)
    {
        if (phase == EquipmentAbility214Status.Stay)
        {
            createMirror();
            status = EquipmentAbility214Status.Over;
        }
        else if (phase == EquipmentAbility214Status.None && _mirrorUnit is { } mirror)
        {
            // Stops listening before the deletion, so that removing the copy here cannot come back
            // through pushAction.
            ForgetMirror();
            mirror.deleteDirty();
        }
    }

    private void ForgetMirror()
    {
        Scope.Drop(nameof(_mirrorUnit));
        _mirrorUnit = null;
    }
}

public enum EquipmentAbility214Status
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    /// <summary>
    /// Lasts until the wave ends or the copy leaves, and keeps a second copy from being made
    /// meanwhile.
    /// </summary>
    Over = 3,
}
