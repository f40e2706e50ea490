namespace Game.Events;

/// <summary>Both bonuses of a late player, before and after the purchase, and their rules.</summary>
public sealed class BonusPreview : EventPreview
{
    public BonusPreview() : base(week: 1)
    {
        Open("upgrades", () => new EquipmentBonusWindow());
        Step("bought", () => Hub.equipmentBonusDataRoot.unlockLuxuryReward(EducationData.EquipmentBonusLuxuryRewardIndex, -1));
        Open("their rules", () => new EquipmentBonusRulePageWindow());
        Open("tickets", () => new TrialBonusWindow());
        Open("its rules", () => new TrialBonusRulePageWindow());
    }
}
