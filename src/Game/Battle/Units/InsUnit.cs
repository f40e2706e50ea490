/*
 * Ties a UnitIns to the unit: preparation obtains it, popExtraParts starts it before the base
 * parts, and pushExtraParts stops it after them.
 */
namespace Game.Battle;

/// <summary>A unit with an instance, which has its values in this battle, such as health and attack.</summary>
public class InsUnit : Unit
{
    public UnitIns unitIns { get; private set; } = null!;

    public virtual string unitInsClassName => UnitIns.GetClassName(group);

    public virtual bool needStartUnitIns => true;

    public virtual UnitInsParameters getUnitInsParameter() => new();

    protected override void prepareUnitIns()
    {
        // An instance under "ins" in the config wins; a missing entry or one of another type falls
        // back to creation by class name.
        unitIns = config?.GetValueOrDefault("ins") as UnitIns ?? DataUtils.Instance.getObject<UnitIns>(unitInsClassName)!;
        unitIns.unit = this;
    }

    protected override void popExtraParts()
    {
        if (needStartUnitIns)
            unitIns.start(getUnitInsParameter());
        base.popExtraParts();
    }

    protected override void pushExtraParts(bool dispose)
    {
        base.pushExtraParts(dispose);
        if (needStartUnitIns)
            unitIns.stop();
    }
}
