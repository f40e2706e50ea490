namespace Game.Battle;

/// <summary>In the stance the hero dodges more, the more layers he has charged.</summary>
public sealed class EquipmentAbility222() : EquipmentAbilityByCharge("eft_skill_101", leastLayer: 1)
{
    protected override void LayerChanged()
    {
        SetShare(BattleProperty.MinDodge, chargeLayer == 0 ? 0 : ForLayer(Config.rateList));
        if (chargeLayer == 1)
            Flash();
    }
}
