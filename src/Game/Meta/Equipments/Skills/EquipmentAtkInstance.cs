namespace Game.Meta;

/// <summary>The attack effect of one of the player's pieces. It has no level, and nothing is saved.</summary>
public sealed partial class EquipmentAtkInstance : UnitSimpleData<EquipmentAtkConfig>
{
    public string desc => config.localizedDesc;
}
