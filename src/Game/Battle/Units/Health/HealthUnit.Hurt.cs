namespace Game.Battle;

/// <summary>How it is hurt and healed, and who may do something about it on the way.</summary>
public partial class HealthUnit
{
    /// <summary>Somebody attacked the unit: who, and how.</summary>
    public event Action<Unit, UnitHurtParameters>? unitOnAttackedEvent;

    /// <summary>The unit got out of the way of a hit.</summary>
    public event Action<UnitHurtParameters, DodgeData>? triggerDodgeEvent;

    /// <summary>Its attack is to be told in parts.</summary>
    public event Action? attackSequenceNeedSplitEvent;

    /// <summary>May add to a hit's <see cref="UnitHurtParameters.extraRate"/>.</summary>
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

    /// <summary>The unit is about to strike.</summary>
    public virtual void prepareTriggerAttack(Unit? unit, double attackRate, int source, int sourceId) { }

    public virtual void triggerAttack(Unit? unit, double attackRate, int source, int sourceId) => healthIns.triggerAttack();

    /// <returns>Whether one of its skills did the target some lasting harm.</returns>
    public virtual bool triggerNegative(HealthUnit unit) => skillManager.triggerNegative(unit);

    public virtual void triggerDodge(UnitHurtParameters parameters, DodgeData dodge) => triggerDodgeEvent.Tell(parameters, dodge);

    public virtual void triggerAttackSequenceNeedSplit() => attackSequenceNeedSplitEvent.Tell();

    private void ShowCure()
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation("eft_skill_23") is not { } light)
            return;

        node.addChild(light);
        light.zLayer = SortingLayer.UnitEffect;
        light.zOrder = 0;
        light.enableSort = false;
        light.xy = default;
        light.runRemoveActionByAnimationAsINode("skill1");
    }
}
