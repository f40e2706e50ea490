/*
 * Changes the player's weapon levels and statuses and saves them. Experience, also when given as
 * whole levels, ends in addWeaponExp, which saves even if no level was reached.
 */
namespace Game.State;

/// <summary>The player's levels in the weapon types.</summary>
public partial class EducationData
{
    public event Action<WeaponData>? weaponNewStatusChangeEvent;

    public WeaponDataRoot? weaponDataRoot => WeaponDataHandler.Instance.dataRoot;

    public void addWeaponExp(WeaponData weapon, double amount)
    {
        if (weapon.addExp(amount))
        {
            // Only the skill of the level finally reached counts: a jump from 3 to 6 looks up
            // level 6 alone.
            if (weapon.getSkillByLevel(weapon.level) is { passive: true } skill && mainNode is { hadStartBattleOver: true })
                GuideAnimeManager.Instance.addPassiveSkillUnlockAnime(weapon, skill);
            unlockVanityHalfCost(weapon);
        }

        saveWeapon();
    }

    /// <summary>Adds the experience that this many levels take.</summary>
    public void addWeaponLevel(WeaponData weapon, int levels) => addWeaponExp(weapon, weapon.ExpOfNext(levels));

    public void viewWeapon(WeaponData weapon) => MoveWeaponStatus(weapon, WeaponDataStatus.Unlocked, WeaponDataStatus.Viewed);

    public void viewWeaponLevel(WeaponData weapon) => SaveIf(weapon.viewWeaponLevel(), saveWeapon);

    private void MoveWeaponStatus(WeaponData weapon, WeaponDataStatus from, WeaponDataStatus to)
    {
        // A touch can come in any status. Only an Unlocked weapon becomes Viewed; a Locked one
        // stays so, and a Viewed one is neither saved nor announced again.
        if (weapon.newStatus != from)
            return;

        weapon.newStatus = to;
        saveWeapon();
        weaponNewStatusChangeEvent?.Invoke(weapon);
    }

    private void addWeaponExp(int weapon, double exp)
    {
        if (weaponDataRoot?.getData(weapon) is { } data)
            addWeaponExp(data, exp);
    }

    public void saveWeapon() => addCacheData("weapon");
}
