namespace Game.Battle;

/// <summary>More health, at the price of life steal.</summary>
public class EquipmentCapByHealthRateAndXiXueRate : EquipmentCapByHealthRate
{
    public override bool isExtraRate => true;

    public override void addProperty()
    {
        base.addProperty();
        SetLifeSteal(-cap.actualARate1);
    }

    public override void removeProperty()
    {
        SetLifeSteal(0);
        base.removeProperty();
    }

    private void SetLifeSteal(float rate)
    {
        if (currentPropertyType != null)
            hero.setPropertyValue("XiXueRate", tag, rate);
    }
}
