namespace Game.Meta;

/// <summary>Marks a weapon type as new, from the player's first weapon of it until he touches its row.</summary>
public sealed class WeaponBadges : BadgeWatcher
{
    protected override void Watch()
    {
        foreach (var weapon in educationData.weaponDataRoot?.dataList ?? [])
        {
            Badge(RedPointKey.WeaponLevel + weapon.id, under: RedPointKey.EquipmentEduTabEquipTab)
                .New(() => weapon.newStatus == WeaponDataStatus.Unlocked)
                .On(educationData, (it, rule) => it.weaponNewStatusChangeEvent += rule.Check);
        }
    }
}
