namespace Game.Meta;

/// <summary>A special effect on the normal attack that comes with a piece of equipment. It has no levels.</summary>
public sealed class EquipmentAtkConfig : EquipmentTraitConfig
{
    public int type { get; private set; }

    public override string iconUrl => $"ui://EducationUI/equipmentAtk{id}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        type = parameters.intValue("type");
    }
}
