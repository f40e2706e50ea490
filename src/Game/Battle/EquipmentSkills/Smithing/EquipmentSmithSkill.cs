/*
 * Takes its skill instance from the parameters and listens for smithing upgrades on the item it
 * belongs to. reloadParam must run before startWithUnit, because skill is null until then.
 */
namespace Game.Battle;

/// <summary>The bonus for smithing as a whole: a rate that grows with each smithing level.</summary>
public class EquipmentSmithSkill : EquipmentAffixSkill
{
    public EquipmentSmithSkillInstance skill { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        skill = Given<EquipmentSmithSkillInstance>(parameters, "skill");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(skill.smithInstance, it => it.upgradeSkillAction += upgradeSmithSkillAction);
    }

    /// <summary>
    /// Does nothing here; subclasses override it to apply the new rate.
    /// </summary>
    public virtual void upgradeSmithSkillAction(EquipmentInstance instance, EquipmentSmithSkillInstance skillInstance) { }
}

public sealed class EquipmentSmithSkillNone : EquipmentSmithSkill;
