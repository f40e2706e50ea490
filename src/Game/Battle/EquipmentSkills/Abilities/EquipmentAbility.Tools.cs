namespace Game.Battle;

/// <summary>Conditions and actions that most abilities share.</summary>
public partial class EquipmentAbility
{
    private readonly HashSet<string> sharedProperties = [];

    protected EquipmentAbilityConfig Config => ability.config;

    /// <summary>The hero's health, from 0 to 1. A float like the configured thresholds, so that 30 % equals 0.3.</summary>
    protected float HealthShare => (float)hero.healthIns.healthObj.floatProgress;

    /// <summary>Whether the hero stands in a danger mark, where a foe is about to strike.</summary>
    protected bool InDanger => battleObject.inWarningArea(hero);

    protected static bool Chance(float probability) => FloatConvert.toCCRandom01(1) <= probability;

    /// <summary>Adds one to the count. When it is full, starts again from 0 and returns true.</summary>
    protected static bool CountUp(ref int count, int full)
    {
        if (++count < full)
            return false;

        count = 0;
        return true;
    }

    /// <summary>Whether the weapon skill belongs to the ability's own item.</summary>
    protected bool IsOwn(EquipmentSkill skill) => skill.equipmentIns.config.id == equipmentIns.config.id;

    /// <summary>Sets this ability's share of a property of the hero. It is removed when the ability stops.</summary>
    protected void SetShare(string property, double value)
    {
        hero.setPropertyValue(property, tag, value);
        if (sharedProperties.Add(property))
            Scope.Defer(() => TakeShareBack(property));
    }

    /// <summary>Asks the item's weapon skill of a slot to fire without a charge.</summary>
    protected void AskSkill(int order, int count = 0, float rate = 0) =>
        hero.eSkillByOthersTriggerAction?.Invoke(
            new() { order = order, count = count, rate = rate, equipmentConfig = equipmentIns.config });

    /// <summary>Adds a hidden figure to the field, which is removed when the ability stops.</summary>
    protected SkeletonAnimation KeepFigure(string name, string layer, INode? on = null)
    {
        var figure = hero.AddEffect(name, layer, hero.footCenter, on)!;
        figure.visible = false;
        Scope.Defer(figure.removeFromParent);
        return figure;
    }

    private void TakeShareBack(string property)
    {
        sharedProperties.Remove(property);

        // If the item is put on again while its old ability still waits for a weapon skill, a new ability with the same tag is
        // already running.
        if (!hero.skillManager.getAllSkills(all: true).Any(skill => skill != this && skill.tag == tag && !skill.stopped))
            hero.setPropertyValue(property, tag, 0);
    }
}
