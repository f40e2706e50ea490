namespace Game.Events;

/// <summary>Marks the equipment bonus while it is open and a reward waits.</summary>
public sealed class EquipmentBonusBadges : BadgeWatcher
{
    protected override void Watch()
    {
        if (educationData.equipmentBonusDataRoot is not { } bonus)
            return;

        Badge(RedPointKey.EquipmentBonus)
            .Locked(() => !bonus.isOpen)
            .Dot(() => bonus.isOpen && bonus.pendingRewardCount > 0)
            .On(bonus, (it, rule) => it.anyRewardStateChangeEvent += rule.Check);
    }
}
