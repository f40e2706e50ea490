namespace Game.Battle;

/// <summary>A passive skill of an item that raises one property of the hero while he wears it.</summary>
public class EquipmentSkillByProperty : EquipmentBaseSkill
{
    public EquipmentSkillIns skillIns { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters)
    {
        base.reloadParam(parameters);
        skillIns = Given<EquipmentSkillIns>(parameters, "skillIns");
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        if (skillIns.config.propertyType is not { Length: > 0 } property)
            return;

        hero.setPropertyValue(property, tag, skillIns.config.value);
        Scope.Defer(() => hero.setPropertyValue(property, tag, 0));
    }
}
