namespace Game.Battle;

/// <summary>A cap that raises a property by its fixed rate, not by the random rate of the piece.</summary>
public abstract class EquipmentCapByARate(string property) : EquipmentCapByProperty
{
    public override string propertyType => property;

    public override float propertyValue => cap.actualARate;
}
