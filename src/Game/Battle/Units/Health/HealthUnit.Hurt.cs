namespace Game.Battle;

/// <summary>How the unit is hurt and healed, with the events that can change a hit.</summary>
public partial class HealthUnit
{
    /// <summary>Raised when the unit is attacked: with the attacker and the hit.</summary>
    public event Action<Unit, UnitHurtParameters>? unitOnAttackedEvent;

    /// <summary>Raised when the unit has dodged a hit.</summary>
    public event Action<UnitHurtParameters, DodgeData>? triggerDodgeEvent;

    /// <summary>Raised when a foe's attack needs the foe to split into its parts.</summary>
    public event Action? attackSequenceNeedSplitEvent;

    /// <summary>Listeners may add to the hit's <see cref="UnitHurtParameters.extraRate"/>.</summary>
    public Action<UnitHurtParameters>? calExtraDamageRateByHurtParametersAction { get; set; }

    public override UnitHurtParameters hurt(UnitHurtParameters parameters)
    {
        if (!active)
            return parameters;

        parameters.targetUnit = healthUnit;
        parameters.calRealChange();
        if (parameters is { isDamage: true, sourceUnit: { } attacker })
            unitOnAttackedEvent.Tell(attacker, parameters);

        if (!parameters.force)
        {
            skillManager.changeHealthByHurt(parameters);
            skillManager.willChangeHealthByHurt(parameters);
        }

        healthUnit.healthIns.changeHealthByHurt(parameters);
        if (!parameters.force)
            skillManager.afterChangeHealthByHurt(parameters);

        if (parameters is { bulletInstanceData: { } shot, sourceUnit: { } source })
            source.addDotsToUnit(this, parameters.dots, 1, shot.dotSource);
        else
            triggerDots(parameters.dots);
        return base.hurt(parameters);
    }

    public override void cure(double count, bool anim = true)
    {
        damageTextObject.addText("+" + ObjectConvert.toMPLString(count), DamageTextType.heal);
        healthIns.changeHealthByCure(count);
        if (anim)
            ShowCure();
        base.cure(count, anim);
    }

    /// <summary>Called before the unit's strike.</summary>
    public virtual void prepareTriggerAttack(Unit? unit, double attackRate, UnitHurtSource source, int sourceId) { }

    public virtual void triggerAttack(Unit? unit, double attackRate, UnitHurtSource source, int sourceId) => healthIns.triggerAttack();

    /// <returns>Whether one of the unit's skills left a lasting effect on the target.</returns>
    public virtual bool triggerNegative(HealthUnit unit) => skillManager.triggerNegative(unit);

    public virtual void triggerDodge(UnitHurtParameters parameters, DodgeData dodge) => triggerDodgeEvent.Tell(parameters, dodge);

    public virtual void triggerAttackSequenceNeedSplit() => attackSequenceNeedSplitEvent.Tell();

    private void ShowCure() => node.PutFigure("eft_skill_23", default, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("skill1");
}
