namespace Game.Battle;

/// <summary>Raises health, and a second property for as long as the health bonus applies.</summary>
public abstract class HealthAndPropertyCap(string second) : EquipmentCapByTotalHealthRate
{
    protected virtual float SecondValue => cap.actualARate2;

    private PropertyShare Second => field ??= new(this);

    public override void addProperty()
    {
        base.addProperty();
        Second.Give(currentPropertyType == null ? null : second, SecondValue);
    }

    public override void removeProperty()
    {
        Second.Withdraw();
        base.removeProperty();
    }
}
