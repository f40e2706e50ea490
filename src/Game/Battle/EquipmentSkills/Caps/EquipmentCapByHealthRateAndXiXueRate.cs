namespace Game.Battle;

/// <summary>More health, at the price of life steal.</summary>
public class EquipmentCapByHealthRateAndXiXueRate() : HealthAndPropertyCap(BattleProperty.XiXueRate)
{
    protected override float SecondValue => -cap.actualARate1;
}
