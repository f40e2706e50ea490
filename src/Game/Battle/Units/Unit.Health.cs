namespace Game.Battle;

/// <summary>How the unit hurts others and is hurt. Only units with health lose any, but all get the events.</summary>
public partial class Unit
{
    /// <summary>Raised when the unit was hurt.</summary>
    public event Action<UnitHurtParameters>? hurtEvent;

    /// <summary>Raised when the unit, or something that it fired, has hurt another one.</summary>
    public event Action<UnitHurtParameters>? hurtUnitEvent;

    /// <summary>Raised when the unit leaves the battle.</summary>
    public event Action? exitEvent;

    // Called for each hit that this unit makes, in this order.

    /// <summary>Called just before the target takes the hit.</summary>
    public Action<UnitHurtParameters>? hurtStartEvent { get; set; }

    public Action<UnitHurtParameters>? beforeTriggerCriticalAction { get; set; }

    public Action<UnitHurtParameters>? afterTriggerCriticalAction { get; set; }

    /// <summary>Called when the hit has become critical.</summary>
    public Action<UnitHurtParameters>? hurtAddCriticalAction { get; set; }

    /// <summary>Called when the target's loss of health is known; it may still be changed.</summary>
    public Action<UnitHurtParameters>? calRealChangeFinshByHurtParametersAction { get; set; }

    public Action<UnitHurtParameters>? hurtStopEvent { get; set; }

    public Action<UnitHurtParameters>? hurtFinalStopEvent { get; set; }

    /// <summary>Called before an attack leaves damage over time on a foe.</summary>
    public Action<Foe>? hurtUnitDotByAtkEvent { get; set; }

    /// <summary>A group whose hits do nothing to the unit; -1 for none.</summary>
    public virtual int ignoreHurtGroup => -1;

    public virtual string hurtAnimeName => "hurt";

    /// <summary>Whether the unit may play a hurt animation on top of its current one.</summary>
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

    /// <param name="count">Negative values hurt, positive ones heal.</param>
    /// <param name="source">The cause.</param>
    public virtual void hurt(double count, UnitHurtSource source = UnitHurtSource.Normal)
    {
        if (this is not HealthUnit healthUnit)
            return;

        var parameters = new UnitHurtParameters { targetUnit = healthUnit, sourceUnit = healthUnit, change = count };
        parameters.addHurtSource(source);
        parameters.hurt();
    }

    /// <summary>Takes a hit that is already calculated.</summary>
    public virtual UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        skillManager.hurt(parameters);
        if (needStateMachine)
            stateMachine.hurt(parameters);
        if (!parameters.isHeal)
            hurtEvent.Tell(parameters);
        return parameters;
    }

    /// <summary>Called when this unit has hurt another one. Healing arrives as a hit too, but raises no events here.</summary>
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
}
