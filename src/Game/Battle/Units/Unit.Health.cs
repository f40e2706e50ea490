namespace Game.Battle;

/// <summary>How the unit hurts and is hurt. Only kinds with health lose any; all can hear of it.</summary>
public partial class Unit
{
    /// <summary>The unit was hurt.</summary>
    public event Action<UnitHurtParameters>? hurtEvent;

    /// <summary>The unit, or something it fired, hurt another one.</summary>
    public event Action<UnitHurtParameters>? hurtUnitEvent;

    /// <summary>The unit leaves the battle.</summary>
    public event Action? exitEvent;

    // Told by each hit of this unit, in this order.

    /// <summary>Just before the target takes it.</summary>
    public Action<UnitHurtParameters>? hurtStartEvent { get; set; }

    public Action<UnitHurtParameters>? beforeTriggerCriticalAction { get; set; }

    public Action<UnitHurtParameters>? afterTriggerCriticalAction { get; set; }

    /// <summary>It has become critical.</summary>
    public Action<UnitHurtParameters>? hurtAddCriticalAction { get; set; }

    /// <summary>What the target loses is known and may still be changed.</summary>
    public Action<UnitHurtParameters>? calRealChangeFinshByHurtParametersAction { get; set; }

    public Action<UnitHurtParameters>? hurtStopEvent { get; set; }

    public Action<UnitHurtParameters>? hurtFinalStopEvent { get; set; }

    /// <summary>An attack is about to leave something on a foe that goes on hurting it.</summary>
    public Action<Foe>? hurtUnitDotByAtkEvent { get; set; }

    /// <summary>A group whose hits do nothing to the unit; -1 for none.</summary>
    public virtual int ignoreHurtGroup => -1;

    public virtual string hurtAnimeName => "hurt";

    /// <summary>Whether the unit may show that it is hurt while it goes on with what it does.</summary>
    public virtual bool canMixHurt => active && (currentState?.canMix ?? true);

    protected virtual void startHealth() { }

    protected virtual void stopHealth()
    {
        hurtEvent = null;
        hurtUnitEvent = null;
        exitEvent = null;
        hurtFinalStopEvent = null;
        hurtStartEvent = null;
        hurtStopEvent = null;
    }

    /// <param name="count">Below 0 it hurts, above 0 it heals.</param>
    /// <param name="source">What it comes from, one of <see cref="UnitHurtSource"/>.</param>
    public virtual void hurt(double count, int source = 0)
    {
        if (this is not HealthUnit healthUnit)
            return;

        var parameters = new UnitHurtParameters { targetUnit = healthUnit, sourceUnit = healthUnit, change = count };
        parameters.addHurtSource(source);
        parameters.hurt();
    }

    /// <summary>Takes a hit that is already worked out.</summary>
    public virtual UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        skillManager.hurt(parameters);
        if (needStateMachine)
            stateMachine.hurt(parameters);
        if (!parameters.isHeal)
            hurtEvent.Tell(parameters);
        return parameters;
    }

    /// <summary>Tells that this unit hurt another one. Healing arrives as a hit, too, but nobody is hurt by it.</summary>
    public virtual void damage(UnitHurtParameters parameters)
    {
        if (parameters.isHeal)
            return;

        hurtUnitEvent.Tell(parameters);
        if (sourceUnit is { } source && source != this)
            source.hurtUnitEvent.Tell(parameters);
    }

    public virtual void cure(double count, bool anim = true)
    {
        skillManager.cure(count);
        if (needStateMachine)
            stateMachine.cure(count);
    }

    public virtual void triggerExit() => exitEvent.Tell();
}
