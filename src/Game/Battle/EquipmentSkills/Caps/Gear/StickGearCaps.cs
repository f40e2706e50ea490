/*
 * Rewards stick fighting with stronger waves, mostly by arming a bonus after enough waves or
 * dodges. The armed caps inherit counting and disarming from ArmedWaveCap, and differ in what they
 * raise: a property of the hero, or the damage rate or critical values of each new wave.
 * EquipmentCap12481 instead hands its bonus to a WaveFlockBonus that it updates and notifies of
 * new waves. Several subclasses replace the fixed multiplier with a random one.
 */
namespace Game.Battle;

// The caps of the stick sets. The digits of an id: 1, slot, stars, twice the school's number, variant.

public sealed class EquipmentCap11280 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11380 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap11480 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12280 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12380 : EquipmentCapByTotalHealthRate;

public sealed class EquipmentCap12480 : EquipmentCapByTotalHealthRate;

/// <summary>After a few stick waves all further ones do more damage, until the next wave of foes or a change of weapon.</summary>
public class EquipmentCap11481 : ArmedByWavesCap
{
    private PropertyShare Share => field ??= new(this);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(Share.Withdraw);
    }

    public override void waveStartEvent()
    {
        base.waveStartEvent();
        Share.Withdraw();
    }

    /// <summary>
    /// A change of weapon is treated like a new wave of foes: it disarms the cap, clears the count
    /// and withdraws the share. Other items leave all three alone.
    /// </summary>
    public override void addEquipmentEvent(EquipmentInstance instance)
    {
        if (instance.config.isWeapon)
            waveStartEvent();
    }

    public override void removeEquipmentEvent(EquipmentInstance instance) => addEquipmentEvent(instance);

    /// <summary>
    /// Runs once per arming, because CountOne returns false while the cap is armed. A random
    /// multiplier from a subclass is therefore drawn once and kept until the share is withdrawn.
    /// </summary>
    protected override void OnArmed() => Share.Give(BattleProperty.FgDamageRate, actualMul);
}

public class EquipmentCap11281 : EquipmentCap11481
{
    public override float actualMul => DrawnMul;
}

public sealed class EquipmentCap11381 : EquipmentCap11281;

/// <summary>After a few dodges with a stick, its waves do more damage.</summary>
public class EquipmentCap11482 : ArmedByDodgesCap
{
    /// <summary>
    /// Replaces the inherited handler, which would count dodges with any weapon.
    /// </summary>
    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (hero.hasStick)
            CountOne();
    }

    protected override void Strengthen(BulletInstanceData wave) => wave.fgDamageRate += actualMul;
}

public sealed class EquipmentCap11282 : EquipmentCap11482;

public sealed class EquipmentCap11382 : EquipmentCap11482;

/// <summary>Stick waves do more damage while several are in flight.</summary>
public class EquipmentCap12481 : EquipmentCap
{
    public virtual float actualMul => cap.actualMul;

    /// <summary>
    /// The count and multiplier are passed as functions, so a raised level or a subclass's random
    /// draw is read when they are called, not when the object is built.
    /// </summary>
    private WaveFlockBonus Flock => field ??= new(this, () => cap.actualCount, () => actualMul);

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(Flock.Withdraw);
    }

    public override void enableUpdate(float dt) => Flock.Update(dt);

    public override void createFgBulletAction(BulletInstanceData ins) => Flock.CountSoon();
}

public class EquipmentCap12281 : EquipmentCap12481
{
    public override float actualMul => DrawnMul;
}

public sealed class EquipmentCap12381 : EquipmentCap12281;

public class EquipmentCap12482() : EquipmentCapByARate(BattleProperty.Dodge);

public sealed class EquipmentCap12282 : EquipmentCap12482;

public sealed class EquipmentCap12382 : EquipmentCap12482;

public class EquipmentCap13480 : ArmedByWavesCap
{
    /// <summary>
    /// The chance of 0 leaves the odds of a critical hit alone; only its damage rises.
    /// </summary>
    protected override void Strengthen(BulletInstanceData wave) => wave.updateCrit(0, actualMul);
}

public class EquipmentCap13280 : EquipmentCap13480
{
    /// <summary>
    /// Read for each strengthened wave, so two waves of the same armed period can get different
    /// bonuses.
    /// </summary>
    public override float actualMul => DrawnMul;
}

public sealed class EquipmentCap13380 : EquipmentCap13280;

public class EquipmentCap13481 : ArmedByDodgesCap
{
    /// <summary>
    /// Unlike the other dodge caps here, this one drops unfinished counts. If 3 dodges are needed
    /// and 2 were made, the next wave of foes again asks for 3, not 1.
    /// </summary>
    public override void waveStartEvent()
    {
        base.waveStartEvent();
        Counter.Reset();
    }

    protected override void Strengthen(BulletInstanceData wave) => wave.updateCrit(0, actualMul);
}

public sealed class EquipmentCap13281 : EquipmentCap13481;

public sealed class EquipmentCap13381 : EquipmentCap13481;

public class EquipmentCap14480 : ArmedByWavesCap
{
    /// <summary>
    /// The chance of 1 is given to every wave created while armed, not just to the first.
    /// </summary>
    protected override void Strengthen(BulletInstanceData wave) => wave.updateCrit(1, actualMul);
}

public class EquipmentCap14280 : EquipmentCap14480
{
    public override float actualMul => DrawnMul;
}

public sealed class EquipmentCap14380 : EquipmentCap14280;

public class EquipmentCap14481 : ArmedByDodgesCap
{
    protected override void Strengthen(BulletInstanceData wave) => wave.updateCrit(1, actualMul);
}

public sealed class EquipmentCap14281 : EquipmentCap14481;

public sealed class EquipmentCap14381 : EquipmentCap14481;
