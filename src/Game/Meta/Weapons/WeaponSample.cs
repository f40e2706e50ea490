/*
 * Adds a drawn number of levels to each weapon, then marks them as viewed, so the level window has
 * nothing left to reveal.
 */
namespace Game.Meta;

/// <summary>Sample players have levels in every weapon type.</summary>
public sealed class WeaponSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        foreach (var weapon in hub.weaponDataRoot!.dataList)
        {
            hub.addWeaponLevel(weapon, player.Between(20, weapon.config.maxLevel));
            hub.viewWeapon(weapon);
            hub.viewWeaponLevel(weapon);
        }
    }
}
