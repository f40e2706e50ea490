namespace Game.Meta;

/// <summary>A special effect on the normal attack that comes with a piece of equipment. It has no levels.</summary>
public sealed partial class EquipmentAtkConfig : EquipmentTraitConfig
{
    [Read] public int type { get; private set; }

    public override string iconUrl => $"ui://EducationUI/equipmentAtk{id}";
}
